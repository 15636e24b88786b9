using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A pig of china, in the middle of all who fight for its coins. It turns to whoever comes or shoots at it, and looks up to him.</summary>
[Resource("Arenas/PiggyBank")]
sealed class PiggyBank : Template
{
    /// <summary>Of its model.</summary>
    const float Size = 0.8f;

    /// <summary>Metres.</summary>
    public const float Height = 7.8f * Size;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<PiggyBankModel>().Stand();
        look.LocalScale = new(Size);
        look.Add(new ToyShade());
        return new(name)
        {
            new Obstacle { Size = new(8 * Size, Height, 8 * Size) }.As(out var body), // whichever way it looks
            new Fragile().As(out var skin),
            new("place", turn: new(0, 180, 0)) { look, new Curious { Head = look, Wink = 2, Far = 120 }.As(out var eyes) }, // most come from where one looks from
            Tally.Above(Height + 1.2f, out var tally),
            new PiggyBankPlace { Look = look, Body = body, Skin = skin, Eyes = eyes, Tally = tally, Size = Size },
        };
    }
}
