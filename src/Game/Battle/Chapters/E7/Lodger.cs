using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E7;

/// <summary>A rubber duck sits in a hole of the <see cref="Burrow"/> until a blast throws it out: so one sees what a barrel does here.</summary>
sealed class Lodger : VComponent
{
    /// <summary>Metres per second, and how often it turns round until it sits there again.</summary>
    const float Up = 9.5f, Aside = 2, Turns = 2;

    Burrow burrow = null!;

    Body Body => field ??= Object.Get<Body>();

    protected override void OnStart()
    {
        burrow = Scene.Find<Burrow>()!;
        Body.IsKinematic = true;
        burrow.Erupted += Fly;
    }

    protected override void OnDestroy() => burrow?.Erupted -= Fly;

    void Fly(Vector3 hole)
    {
        if (!Body.IsKinematic || Vector3.Distance(hole, Object.Position) > HoleModel.Radius)
            return;
        Body.IsKinematic = false;
        (Body.Velocity, Body.AngularVelocity) = (new(Aside, Up, 0), new(0, Turns * MathF.Tau * -World.Gravity.Y / (2 * Up), 0));
        BattlefieldSounds.Squeak.PlayAt(Object.Position);
        MoonSounds.Toast.PlayAt(Object.Position);
    }
}
