namespace Game.Garage.Home;

/// <summary>Makes its rectangle hop: look here!</summary>
sealed class Hopping : UiComponent
{
    const float Beat = 0.8f, Height = 12;

    protected override void OnUpdate() => Rect.Shift = new(0, Height * MathF.Abs(MathF.Sin((float)(Time.RealNow / Beat % 1) * MathF.PI)));
}
