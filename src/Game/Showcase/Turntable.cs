namespace Game.Showcase;

/// <summary>Turns the stand with its tank as the player drags across the screen, and lets it run on as it was thrown. The tank's key never stops.</summary>
public sealed class Turntable : UiComponent, IDraggable
{
    const float DegreesPerUnit = 0.45f, Friction = 3.2f, Slowest = 2, KeySpeed = 50;

    float speed;
    bool isDragged;

    /// <summary>It lies under all that the player presses.</summary>
    public static UiObject Build() => new("drag", Anchor.Fill) { new Box(Looks.Plain) { Color = Color.Clear, IsSolid = true }, new Turntable() };

    public void OnDragReady(PointerEvent pointer) => speed = 0;

    public void OnDragBegin(PointerEvent pointer) => isDragged = true;

    public void OnDrag(PointerEvent pointer)
    {
        var turn = -pointer.DeltaIn(Rect).X * DegreesPerUnit;
        Turn(turn);
        speed = float.Lerp(speed, turn / Math.Max(Time.RealDelta, 0.001f), 0.5f);
    }

    public void OnDragEnd(PointerEvent pointer) => isDragged = false;

    protected override void OnUpdate()
    {
        if (ShowSingleTankController.CurrentTank?.FindPart("key") is { } key)
            key.LocalRotation *= Space.Turn(0, 0, KeySpeed * Time.Delta);
        if (isDragged || speed == 0)
            return;
        Turn(speed * Time.RealDelta);
        speed *= MathF.Exp(-Friction * Time.RealDelta);
        if (Math.Abs(speed) < Slowest)
            speed = 0;
    }

    static void Turn(float degrees)
    {
        if (ShowSingleTankController.instance is { Plate: var plate })
            plate.LocalRotation = Space.Turn(0, degrees) * plate.LocalRotation;
    }
}
