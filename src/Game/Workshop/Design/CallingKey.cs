namespace Game.Workshop.Design;

/// <summary>Makes its key large and restless, with rings that spread from it: nobody who looks at the screen misses it.</summary>
sealed class CallingKey : UiComponent
{
    /// <summary>How much larger it is, how much a hop adds, and how far the rings spread.</summary>
    const float Growth = 0.3f, Hop = 0.12f, Spread = 0.55f;

    static readonly BoxLook Light = new() { Top = Color.Hex(0xFFF1A8) };

    Spring size = new(420, 13);

    public bool IsCalling { get; set; }

    /// <summary>Lies behind the key.</summary>
    public UiObject Ring { get; } = new("ring", Anchor.Fill) { new Box(Light, 20) };

    protected override void OnUpdate()
    {
        size.Follow(IsCalling ? 1 : 0, Time.RealDelta);
        Object.LocalScale = new(1 + size.Value * (Growth + Hop * Hopping.Height));
        Ring.SetActive(IsCalling);
        Ring.LocalScale = new(1 + Spread * GuidingMouse.Part);
        Ring.Get<Box>().Color = Color.White.Fade(0.9f * (1 - GuidingMouse.Part));
    }
}
