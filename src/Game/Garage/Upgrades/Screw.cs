using Game.Showcase;

namespace Game.Garage.Upgrades;

/// <summary>A screw on its way from a key into the tank on the stand.</summary>
sealed class Screw : UiComponent
{
    /// <summary>Seconds, units and degrees.</summary>
    const float Way = 0.3f, Arc = 110, Spin = 900;

    float done;

    public required Vector2 From { get; init; }
    public required Vector2 To { get; init; }
    public required Action Arrived { get; init; }

    /// <param name="screen">Over whose parts it flies.</param>
    public static void Fly(UiObject screen, UiObject key, Action arrived)
    {
        if (ShowSingleTankController.CurrentTank is not { } tank || ScreenPlace.Of(tank) is not { } goal)
        {
            arrived();
            return;
        }
        var start = key.PointToWorld(new(key.Area.Centre, 0));
        screen.Add(new UiObject("screw", size: new(38, 38)) { new Icon("part"), new Screw { From = new(start.X, start.Y), To = goal, Arrived = arrived } });
    }

    protected override void OnUpdate()
    {
        done += Time.RealDelta / Way;
        if (done >= 1)
        {
            Arrived();
            Object.Destroy();
            return;
        }
        var place = Vector2.Lerp(From, To, Ease.In(done)) + new Vector2(0, Arc * MathF.Sin(done * MathF.PI));
        Object.Position = new(place, 0);
        Object.LocalRotation = Space.Turn(0, 0, Spin * done);
        Object.LocalScale = new(1 - 0.4f * done);
    }
}
