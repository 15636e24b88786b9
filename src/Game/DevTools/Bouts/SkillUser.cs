using Game.Ai;
using Game.Combat;
using Game.Tanks.T4;

namespace Game.DevTools.Bouts;

/// <summary>Uses a skill of its tank whenever that is ready and its enemy is near, like somebody who has just learnt which key it is.</summary>
sealed class SkillUser : Component
{
    /// <summary>Metres up to which he is near, and from which one looks down at him.</summary>
    const float Near = 14, High = 12;

    /// <summary>0 is the first.</summary>
    public required int Place { get; init; }

    /// <summary>Skills aim as players do, at a point of a picture.</summary>
    Camera Eye => field ??= Scene.Active.Add(new SceneObject("eye", turn: new(90, 0, 0)) { new Camera() }).Get<Camera>();

    IDisposable? idle;

    NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    protected override void OnFixedUpdate()
    {
        var mind = Object.Get<BTTankController>();
        var enemy = mind.target is { hp: > 0 } target ? target.Object.Position : (Vector3?)null;
        var light = (Tank.SkillAt(Place) as DroneHunt)?.Light;
        idle?.Dispose();
        idle = light != null && enemy != null ? mind.Hold() : null;
        if (idle != null)
            Tank.ApplyMoveTowards((light!.Value - enemy!.Value).XZ_To_Vector2(), 1); // the light goes the other way
        else if (enemy is { } place && Vector3.Distance(place, Object.Position) < Near && Tank.SkillAt(Place) is { Cooldown: { Enable: true, FinishedCD: true } } skill)
        {
            Eye.Object.Position = place + Vector3.UnitY * High;
            skill.Use(Screen.Size / 2);
        }
    }
}
