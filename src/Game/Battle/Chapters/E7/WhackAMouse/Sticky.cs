namespace Game.Battle.Chapters.E7;

/// <summary>Stands in soft cheese, and stays there: on the moon a mere shot would carry a barrel off. It can still fall from the sky.</summary>
sealed class Sticky : Component
{
    Vector3 home;

    Body Body => field ??= Object.Get<Body>();

    protected override void OnStart() => home = Object.Position;

    protected override void OnFixedUpdate()
    {
        (Body.Velocity, Body.AngularVelocity) = (Body.Velocity * Vector3.UnitY, default);
        if (Object.Position with { Y = home.Y } != home)
            Object.Position = home with { Y = Object.Position.Y };
    }
}
