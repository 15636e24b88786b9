namespace Game.Garage.Days.Train;

/// <summary>Lets a wagon rock on its wheels, each in its turn, so that the train looks as if it could not wait to go on.</summary>
sealed class Bobbing(int place) : UiComponent
{
    const float Beat = 0.9f, Height = 1.6f;

    protected override void OnUpdate() => Rect.Shift = new(0, Height * MathF.Abs(MathF.Sin((float)(Time.RealNow / Beat % 2) * MathF.PI - place * 0.5f)));
}
