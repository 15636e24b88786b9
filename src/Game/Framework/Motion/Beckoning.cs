namespace Game.Framework.Motion;

/// <summary>Makes its rectangle breathe, so that the player sees where to go on.</summary>
sealed class Beckoning : UiComponent
{
    const float Beat = 1.5f, Reach = 0.035f;

    protected override void OnUpdate() => Object.LocalScale = new(1 + Reach * MathF.Sin((float)(Time.RealNow / Beat % 1) * MathF.Tau));

    protected override void OnDisable() => Object.LocalScale = Vector3.One;
}
