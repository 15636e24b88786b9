namespace Game.Workshop.Online.Landmarks;

/// <summary>Says above something large how many hits it has felt, and how many it takes: 2/3. It springs up with each hit, looks to the player, and goes by itself.</summary>
sealed class Tally : VComponent
{
    /// <summary>Seconds that it stays, and metres of one of its units.</summary>
    const float Stay = 1.8f, Unit = 0.025f;

    static readonly TextStyle Style = TextStyles.Call with { Size = 52, Outline = 0.1f };

    Spring size = new(280, 14);
    float left;

    public required SceneObject Sign { get; init; }
    public required Label Words { get; init; }

    /// <param name="height">Metres above the foot of what is hit.</param>
    public static SceneObject Above(float height, out Tally tally)
    {
        var sign = new SceneObject("sign", active: false)
        {
            new UiObject("canvas", size: new(240, 70))
            {
                new Canvas { IsInScene = true, ShowsThrough = true },
                new("words", Anchor.Fill) { new Label("", Style) { Align = Anchor.Centre }.As(out var words) },
            },
        };
        return new("tally", at: new(0, height, 0)) { sign, (tally = new() { Sign = sign, Words = words }) };
    }

    public void Show(int hits, int needed)
    {
        if (!Config.activateFX)
            return;
        Words.Text = $"{hits}/{needed}";
        left = Stay;
        size.Push(9);
        Sign.SetActive(true);
        OnLateUpdate();
    }

    protected override void OnLateUpdate()
    {
        if (!Sign.IsActive)
            return;
        left -= Time.Delta;
        size.Follow(left > 0 ? 1 : 0, Time.Delta);
        Sign.SetActive(left > 0 || size.Value > 0.1f);
        Sign.LocalScale = new(Unit * Math.Max(0.1f, size.Value));
        if (Camera.Main is { } camera)
            Sign.Rotation = camera.Object.Rotation;
    }
}
