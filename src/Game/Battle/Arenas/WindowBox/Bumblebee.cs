/*
 * Builds a bee and lets it hover. OnStart keeps its place and the two wings that BumblebeeModel
 * names; OnUpdate then sets place and wing angles afresh from the clock, so no error adds up.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.WindowBox;

/// <summary>Hovers over its daisies.</summary>
sealed class Bumblebee : Component
{
    /// <summary>How far it sways, in metres, and how far its wings beat, in degrees.</summary>
    const float Sway = 0.45f, Beat = 32;

    Vector3 home;
    SceneObject[] wings = [];

    public static SceneObject Over(Vector3 flowers) => new("bumblebee", at: flowers, scale: new(0.82f)) { Model.Of<BumblebeeModel>().Stand(), new Bumblebee(), new Onlooker() };

    protected override void OnStart() => (home, wings) = (Object.Position, [Object.Part("left wing"), Object.Part("right wing")]);

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched)
            return;
        // The remainder comes before the cast, while the float can still hold fine steps; home.X
        // puts bees at different places out of step.
        var time = (float)(Time.Now % 3600) + home.X;
        Object.Position = home + Sway * new Vector3(MathF.Sin(time * 0.9f), 0.5f * MathF.Sin(time * 2.3f), MathF.Cos(time * 0.7f));
        var beat = Beat * MathF.Sin(time * 45);
        wings[0].LocalRotation = Space.Turn(0, 0, beat);
        wings[1].LocalRotation = Space.Turn(0, 0, -beat);
    }
}
