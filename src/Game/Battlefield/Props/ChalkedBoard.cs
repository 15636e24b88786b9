using Game.Battlefield.Scenery;

namespace Game.Battlefield.Props;

/// <summary>A target with a word on its back: one reads it while it lies on its face.</summary>
[Resource("Props/ChalkedBoard")]
sealed class ChalkedBoard : Template
{
    protected override SceneObject Build(string name)
    {
        var board = Template.Draft("Props/Board");
        board.Name = name;
        board.Part("board").Add(Model.Of<ChalkModel>().Stand());
        return board;
    }

    sealed class ChalkModel : Model
    {
        protected override Baking Baking => Baking.None;

        protected override void Draw(Pen pen) =>
            pen.In(0xFFFDF4, gloss: 0).At(new(0, 1.1f, 0.075f), turn: new(180, 0, 0)).Write("OUCH", height: 0.38f, stroke: 0.06f, care: 0.8f);
    }
}
