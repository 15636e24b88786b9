namespace Game.Battlefield.Props;

/// <summary>The bulb of a torch flickers before its beam opens, and goes on glowing for a moment afterwards.</summary>
sealed class TorchBulb : Component
{
    /// <summary>Metres.</summary>
    const float Radius = 1.1f;

    Glow? halo;
    float heat;

    public required BunkerTurret Clock { get; init; }
    public required SceneObject Lens { get; init; }
    public required Color Light { get; init; }

    protected override void OnUpdate()
    {
        if (!Screen.IsWatched)
            return;
        halo ??= Lens.Add(new Glow { Color = Light });
        var wait = Clock.UntilShot;
        var flicker = wait > 0 ? 0.65f + 0.35f * MathF.Sign(MathF.Sin(wait * 47) + MathF.Sin(wait * 31)) : 1;
        var wanted = wait <= 0 ? 1 : Math.Clamp(1 - wait / BunkerTurret.Warning, 0, 1) * flicker;
        heat = Math.Max(wanted, heat - 1.8f * Time.Delta);
        halo.IsEnabled = heat > 0.01f;
        halo.Radius = Radius * heat;
    }
}
