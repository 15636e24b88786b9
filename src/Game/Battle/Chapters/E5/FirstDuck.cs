using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E5;

/// <summary>A rubber duck that is the first to try a device, so that one sees what it does. Afterwards it looks on from a wall.</summary>
sealed class FirstDuck : VComponent
{
    /// <summary>Seconds that it is in the air.</summary>
    const float Flight = 1.1f;

    public static SceneObject Make(Vector3 at, float yaw = 0) => new("duck", at, turn: new(0, yaw, 0), scale: new(0.85f)) { Model.Of<DuckModel>().Stand(), new FirstDuck() };

    /// <summary>It has tried enough, and hops to where it can look on.</summary>
    public void HopTo(Vector3 stalls)
    {
        BattlefieldSounds.Squeak.PlayAt(Object.Position);
        Run(Hop(Object.Position, stalls));
    }

    IEnumerator<Wait> Hop(Vector3 from, Vector3 to)
    {
        var jump = VTool_Tank.GetParabolaStartVecPos(from, to, Flight);
        for (var seconds = 0f; seconds < Flight; seconds += Time.Step)
        {
            Object.Position = VTool_Tank.GetParabolaPosition(from, jump, World.Gravity.Y, seconds);
            Object.Rotation = Space.Turn(0, 180 + 360 * seconds / Flight);
            yield return Wait.Step;
        }
        Object.Position = to;
        Object.Rotation = Space.Turn(0, 180);
    }
}
