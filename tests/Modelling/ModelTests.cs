/*
 * Checks how a drawn model becomes named pieces, and how these stand in a scene. The crane has a
 * body, an arm with two other looks, and a mark for the hook; the red crane has only an arm and is
 * found by its resource name. Stand makes scene objects whose views show the pieces, and Dress
 * swaps shapes where the names agree.
 */
namespace Tests.Modelling;

public sealed class ModelTests
{
    sealed class CraneModel : Model
    {
        protected override void Draw(Pen pen)
        {
            pen.Box(0, 1, 0, 1, 2, 1);
            // The arm's own place is added to that of the pen, 2 + 0.5, so it sits at height 2.5.
            var arm = pen.At(0, 2, 0).Piece("arm", at: new(0, 0.5f, 0), turn: new(0, 90, 0));
            arm.Box(0, 0, 1, 0.2f, 0.2f, 2);
            arm.Mark("hook", at: new(0, 0, 2));
            // Another look is a further piece of the same name, so the model has three called
            // "arm".
            arm.OtherLook().In(0x202020).Box(0, 0, 1, 0.2f, 0.2f, 2);
            arm.OtherLook().In(0x404040).Box(0, 0, 1, 0.2f, 0.2f, 2);
        }
    }

    [Resource("Models/RedCrane")]
    sealed class RedCraneModel : Model
    {
        protected override void Draw(Pen pen) => pen.Piece("arm").In(0xFF0000).Box(0, 0, 1, 0.2f, 0.2f, 2);
    }

    [GameTest]
    public void Parts_take_the_shapes_of_another_model_by_their_names()
    {
        var crane = Play.Place(Model.Of<CraneModel>().Stand());
        var red = Model.Find("Models/RedCrane")!;
        crane.Dress(red);
        Assert.That(crane.Part("arm").Get<ModelView>().Shape, Is.SameAs(red.Piece("arm")).And.SameAs(Model.Of<RedCraneModel>().Piece("arm")));
        // The red crane draws nothing outside its arm, and the body keeps its shape.
        Assert.That(crane.Get<ModelView>().Shape, Is.SameAs(Model.Of<CraneModel>().Pieces[0]));
        Assert.That(Model.Find("Models/GreenCrane"), Is.Null);
    }

    [GameTest]
    public void Pieces_stand_as_scene_objects_that_can_be_moved_by_name()
    {
        var crane = Model.Of<CraneModel>().Stand(Color.Hex(0xFF0000));
        Scene.Active.Add(crane);
        var arm = crane.Find("arm")!;
        Assert.Multiple(() =>
        {
            Assert.That(crane.Name, Is.EqualTo("Crane"));
            // Three looks of the arm still make one object in the scene.
            Assert.That(crane.FindAllBelow<ModelView>().Select(view => view.Object.Name), Is.EqualTo(new[] { "Crane", "arm" }));
            Assert.That(arm.Get<ModelView>().TeamColor, Is.EqualTo(Color.Hex(0xFF0000)));
            // The hook is 2 ahead of the arm along Z. The quarter turn about Y brings that to X,
            // which gives (2, 2.5, 0).
            Assert.That(Vector3.Distance(crane.Find("arm/hook")!.Position, new(2, 2.5f, 0)), Is.LessThan(1e-5));
        });
    }

    [Test]
    public void A_piece_knows_its_other_looks()
    {
        var model = Model.Of<CraneModel>();
        var arms = model.Pieces.Where(static piece => piece.Name == "arm").ToArray();
        Assert.That(arms, Has.Length.EqualTo(3).And.All.Matches<ModelPiece>(arm => arm!.Looks.SequenceEqual(arms)), "each knows all");
        // The message names what was sought and also what there is, such as the hook.
        Assert.That(() => model.Piece("leg"), Throws.TypeOf<KeyNotFoundException>().With.Message.Contains("leg").And.Message.Contains("hook"));
    }
}
