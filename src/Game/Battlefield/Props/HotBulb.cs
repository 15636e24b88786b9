namespace Game.Battlefield.Props;

/// <summary>When the bulb breaks, its sparks fall into the barrels around it: whoever shoots at the lamp sets them off as well.</summary>
sealed class HotBulb : Component
{
    /// <summary>Seconds that the first of them fizzes, and how much later each other one goes up.</summary>
    const float First = 0.5f, Next = 0.07f;

    protected override void OnEnable() => Object.FindBelow<Fragile>()!.Broken += Kindle;
    protected override void OnDisable() => Object.FindBelow<Fragile>()?.Broken -= Kindle;

    void Kindle()
    {
        var seconds = First;
        foreach (var barrel in Object.FindAllBelow<NetExplosionBarrel>())
            barrel.SerLight(seconds += Next);
    }
}
