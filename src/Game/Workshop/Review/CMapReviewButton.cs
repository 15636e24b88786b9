/*
 * Shows a key that fetches a handed-in map, with the number of those waiting. Player data decides
 * whether its object is active at all, and the static state of the net module decides its words
 * and count. Being enabled sends a question, held back by the interval, and the module's event
 * then refreshes the labels.
 */
using Game.Net;
using Game.Workshop.Talk;

namespace Game.Workshop.Review;

/// <summary>Fetches a map that somebody has handed in, and says how many wait. Only those see it who may judge them.</summary>
public sealed class CMapReviewButton : VButton
{
    /// <summary>Seconds between two questions.</summary>
    const float Interval = 10;

    /// <summary>
    /// One interval back, so that the first question need not wait: at Time.Now 0.1 the difference
    /// is 10.1 and passes.
    /// </summary>
    float lastCheckTime = -Interval;

    public required Label text { get; init; }
    public required Label countText { get; init; }

    /// <summary>
    /// Setting it switches the whole object on or off, not just a flag.
    /// </summary>
    public bool HasReviewPermission
    {
        get;
        set
        {
            field = value;
            Object.SetActive(value);
        }
    }

    public static UiObject Build(Vector2 size) => new("review", size: size)
    {
        new CMapReviewButton
        {
            Tone = Tone.Slate, text = new("", TextStyles.Key) { Align = Anchor.Left, Shrinks = true }, countText = new("", TextStyles.Dot) { Size = 16 },
        }.As(out var key),
        new("icon", Anchor.Left, at: new(14, 1), size: new(44)) { new Icon("report") },
        new("words", Anchor.Left, at: new(68, 0), size: new(size.X - 82, size.Y)) { key.text },
        new("count", Anchor.TopRight, at: new(8, 8), size: new(30))
        {
            new Box(Looks.Dot, 15), new Hug { Margin = 18, MinWidth = 30, MaxWidth = 90 },
            new("number") { key.countText },
        },
    };

    public override void OnClick() => NetCMapReviewModule.Instance?.RequestReviewAMap();

    public void RequestGetReviewInfo()
    {
        if (!HasReviewPermission || Time.Now - lastCheckTime <= Interval)
            return;
        lastCheckTime = (float)Time.Now;
        NetCMapReviewModule.Instance?.RequestHasMapToReview();
    }

    protected override void OnCreate()
    {
        PlayerData.AddListener(S.player_extra, OnUpdateExtraData);
        NetCMapReviewModule.onHasMapReviewCB += OnHasMapToReviewCB;
        // Both handlers run once by hand, so that the key is right before any news comes. The
        // empty value does not matter: the handler reads PlayerData itself.
        OnUpdateExtraData(new());
        OnHasMapToReviewCB();
    }

    protected override void OnDestroy()
    {
        PlayerData.RemoveListener(S.player_extra, OnUpdateExtraData);
        // The event is static: without this it would go on holding and calling a destroyed button.
        NetCMapReviewModule.onHasMapReviewCB -= OnHasMapToReviewCB;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RequestGetReviewInfo();
    }

    void OnUpdateExtraData(JsonValue value) => HasReviewPermission = PlayerData.Singleton.HasReviewPermission;

    void OnHasMapToReviewCB()
    {
        text.Key = NetCMapReviewModule.HasMapToReview ? "pending_review" : "review";
        countText.Text = Numerals.Of(NetCMapReviewModule.WaitReviewCount);
        // The parent is the dot round the number, so at 0 both vanish.
        countText.Object.Parent!.SetActive(NetCMapReviewModule.WaitReviewCount > 0);
    }
}
