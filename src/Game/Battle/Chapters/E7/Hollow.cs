using Game.Combat;
using Game.Combat.RunningGear;

namespace Game.Battle.Chapters.E7;

/// <summary>
/// A hole in the moon over which one can drive: a small tank dips into it, as a toy would, and a large one lies on its rim. Only what is seen sinks. The ground is flat
/// there, and so nobody is stuck who should not be.
/// </summary>
sealed class Hollow : Component
{
    /// <summary>Metres by which a wheel would sink in its middle, and from how high above the ground none does.</summary>
    const float Deep = 0.5f, High = 0.5f;

    /// <summary>Metres from its middle to that of a tank of which some wheel may be above it.</summary>
    const float Near = 4;

    protected override void OnCreate() => Object.Add(Model.Of<HoleModel>().Stand());

    /// <summary>By now, each is where this frame shows it on flat ground.</summary>
    protected override void OnUpdate()
    {
        if (!Screen.IsWatched)
            return;
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is NetTankBody { IsCarried: false } tank && Vector3.DistanceSquared(tank.Object.Position, Object.Position) < Near * Near
                && tank.DumperBodyTrans?.Find<DamperBody>() is { } hull)
                Sink(hull);
    }

    /// <summary>Lays a tank on its four wheels.</summary>
    void Sink(DamperBody hull)
    {
        var (fl, fr, bl, br) = (Below(hull.targetFl), Below(hull.targetFr), Below(hull.targetBl), Below(hull.targetBr));
        var (forward, right, tank) = (fl + fr - bl - br, fr + br - fl - bl, hull.targetFl.Parent!);
        (tank.Position, tank.Rotation) = ((fl + fr + bl + br) / 4, Space.Look(forward, Vector3.Cross(forward, right)));
    }

    /// <summary>Where a wheel is if it feels the hole.</summary>
    Vector3 Below(SceneObject wheel)
    {
        var (place, radius) = (wheel.Position, HoleModel.Radius * Object.LocalScale.X);
        var (share, height) = ((place - Object.Position).XZ_To_Vector2().Length() / radius, (place.Y - Object.Position.Y) / High);
        return place - new Vector3(0, Deep * Math.Max(0, 1 - share * share) * Math.Clamp(1 - height, 0, 1), 0);
    }
}
