using Game.Showcase;

namespace Game.Garage.Upgrades;

/// <summary>A screw on its way from a key into the tank on the stand.</summary>
sealed class Screw : UiComponent
{
    /// <summary>Seconds, units and degrees.</summary>
    const float Way = 0.36f, Arc = 130, Spin = 900, Size = 56;

    /// <summary>Where it sits, in metres above the tank's tracks.</summary>
    static readonly Vector3 Middle = new(0, 0.6f, 0);

    float done;

    public required Vector2 From { get; init; }
    public required Vector2 To { get; init; }
    public required Action Arrived { get; init; }

    /// <param name="screen">Over whose parts it flies.</param>
    public static void Fly(UiObject screen, UiObject key, Action arrived)
    {
        if (ShowSingleTankController.CurrentTank is not { } tank || Camera.Main?.ToScreen(tank.Position + Middle) is not { } goal)
        {
            arrived();
            return;
        }
        var start = key.PointToWorld(new(key.Area.Centre, 0));
        screen.Add(new UiObject("screw", size: new(Size)) { new Icon("part"), new Screw { From = new(start.X, start.Y), To = new(goal.X, goal.Y), Arrived = arrived } });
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
