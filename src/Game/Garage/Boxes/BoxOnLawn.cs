using Game.Presentation.Views;

namespace Game.Garage.Boxes;

/// <summary>A box that waits for the player on the lawn behind his tank, and hops until he comes, as long as he has any to open. A click leads to it.</summary>
sealed class BoxOnLawn : UiComponent
{
    static readonly Vector3 Place = new(-2.4f, 0.4f, -2), Turn = new(0, 24, 0);

    /// <summary>Units, of the key over it; and how large the box is, as a share of one in the theatre.</summary>
    const float Size = 112, Scale = 0.62f;

    GiftBoxType? kind;
    SceneObject? box;

    public required Dot Count { get; init; }

    public static UiObject Build()
    {
        var (key, count) = (new Button(null), new Dot());
        var waiting = new BoxOnLawn { Count = count };
        key.Clicked = waiting.Lead;
        return new("waiting box", size: new(Size)) { key, new("count", Anchor.TopRight, at: new(-6, 2), size: new(30, 30)) { count }, waiting };
    }

    protected override void OnStart()
    {
        foreach (var type in Enum.GetValues<GiftBoxType>())
            PlayerData.AddListener($"{type}", OnChanged);
        Refresh();
    }

    protected override void OnDestroy()
    {
        foreach (var type in Enum.GetValues<GiftBoxType>())
            PlayerData.RemoveListener($"{type}", OnChanged);
    }

    /// <summary>The key stays where one sees the box, whatever the shape of the window.</summary>
    protected override void OnUpdate()
    {
        if (box.Alive() is { } waiting && Rect.Canvas is { } canvas)
            Rect.At = ScreenPlace.On(canvas, waiting);
    }

    void Lead()
    {
        HomeScreens.Open<GiftBoxView>();
        if (kind is { } waiting)
            HomeScreens.Find<GiftBoxView>()?.Open(waiting);
    }

    void OnChanged(JsonValue value) => Refresh();

    /// <summary>The best that he has is the one that waits.</summary>
    void Refresh()
    {
        var counts = Enum.GetValues<GiftBoxType>().Select(static type => PlayerData.Singleton.GetInt($"{type}")).ToArray();
        Object.SetActive(counts.Any(static count => count > 0));
        Count.Text = $"{counts.Sum()}";
        var best = Array.FindLastIndex(counts, static count => count > 0);
        if (best == (int?)kind)
            return;
        kind = best < 0 ? null : (GiftBoxType)best;
        box?.Destroy();
        box = best < 0 ? null : Scene.Active.Add(Stand((GiftBoxType)best));
    }

    static SceneObject Stand(GiftBoxType kind)
    {
        var box = GiftBox.Build(kind);
        box.LocalPosition = default; // here is no tub below it
        return new("waiting box", Place, Turn, new(Scale)) { new SceneObject("hop") { box }, new Waiting() };
    }
}
