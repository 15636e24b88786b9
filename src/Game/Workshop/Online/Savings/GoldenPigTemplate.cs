/*
 * Assembles the golden pig from a networked root and children for its body, look, arrow and view.
 * GoldenPig moves the body in fixed steps and GoldenPigView moves the look in late updates, so the
 * two are siblings and neither carries the other.
 */
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat.Driving;

namespace Game.Workshop.Online.Savings;

/// <summary>Lies where the golden pig comes down.</summary>
[Resource("Arenas/GoldenPig")]
sealed class GoldenPigTemplate : Template
{
    /// <summary>Of its model, and how wide it is, in metres.</summary>
    const float Size = 0.42f, Breadth = 7.2f * Size;

    /// <summary>Metres: so near one needs no arrow.</summary>
    const float Near = 8;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<GoldenPigModel>().Stand();
        // Scaled here and not on the parent, whose scale GoldenPigView overwrites whenever it
        // squeezes the pig.
        look.LocalScale = new(Size);
        // The collider starts disabled, and GoldenPig switches it with Hops.IsSolid; while it is
        // off, the bullseye counts as spent.
        return new(name)
        {
            new NetObject(),
            new("pig", out var place)
            {
                new BoxCollider { Size = new(Breadth), Center = new(0, Breadth / 2, 0), IsEnabled = false }.As(out var body),
                new Fragile { Hits = GoldenPig.Hits }.As(out var skin),
                new Bullseye { Height = Breadth / 2, Beside = Breadth, IsSpent = () => !body.IsEnabled },
            },
            new GoldenPig { Place = place, Body = body, Skin = skin }.As(out var pig),
            new("look", out var shown, active: false) { look },
            new("trail") { new TrailArrow { FindGoal = pig.GoldFrom, Meeting = Near, Patience = 0.4f }.As(out var trail) },
            new("view") { new GoldenPigView { Pig = pig, Look = shown, Trail = trail } },
        };
    }
}
