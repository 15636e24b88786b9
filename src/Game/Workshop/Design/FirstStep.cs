using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Shows somebody who has never built what one click does: again and again a bright block drops into the gap of the practice table, until he has closed it.</summary>
sealed class FirstStep : VComponent
{
    public static readonly XYZPos Gap = new(3, 0, 1);

    /// <summary>He has once closed the gap, and need not be shown how.</summary>
    const string KnowsGap = "CMapKnowsGap";

    /// <summary>How far from the gap a click still means it, as a share of the screen's height: those who have never built click at what moves there, too.</summary>
    const float Reach = 0.19f;

    /// <summary>Metres of a drop, and its share of a <see cref="GuidingMouse.Beat"/>; from the next share on the block fades.</summary>
    const float Height = 3.4f, Drop = 0.28f, Fading = 0.8f;

    static readonly Color Bright = Color.Hex(0xFFD84A);

    public required SceneObject Block { get; init; }

    /// <summary>The gap, as long as all waits for this one click; else null.</summary>
    [field: ThreadStatic] public static SceneObject? Place { get; private set; }

    public static SceneObject Build()
    {
        var block = ThingLook.Draft(new($"{CMapCommon.CUBE}", Gap));
        foreach (var view in block.FindAllBelow<ModelView>())
            view.CastsShadow = false;
        return new("first step", at: MapBlocks.PlaceOf(Gap with { y = Gap.y + 1 })) { new("hint", out var hint, active: false) { block }, new FirstStep { Block = hint } };
    }

    /// <param name="pixel">From the lower left corner of the screen.</param>
    public static bool IsMeant(Vector2 pixel) =>
        Place is { } gap && ScreenPlace.Of(gap) is { } there && Vector2.Distance(pixel, there) < Reach * Screen.Size.Y;

    protected override void OnEnable() => CMapDesignSceneModule.onBuildOrDeleteFinished += Look;

    protected override void OnDisable()
    {
        CMapDesignSceneModule.onBuildOrDeleteFinished -= Look;
        Place = null;
    }

    protected override void OnUpdate()
    {
        if (Place == null)
            return;
        var part = GuidingMouse.Part;
        var fall = Math.Min(1, part / Drop);
        Block.LocalPosition = new(0, Height * (1 - fall * fall) - CMapCommon.RECT_HEIGHT, 0);
        foreach (var view in Block.FindAllBelow<ModelView>())
            view.Color = Bright.Fade(Math.Min(1, (1 - part) / (1 - Fading)));
    }

    /// <summary>The way must lead up to the gap from both sides: who has made something else of the table is left in peace.</summary>
    void Look(bool isBatch)
    {
        var map = CMapDesignSceneModule.Instance!;
        var isPractice = CMapCenter.CurrentDesignMapID == CMapCenter.PracticeMap;
        if (isPractice && map.IsFull(Gap))
            LocalDBCtrl.SetBool(KnowsGap, true);
        Place = isPractice && !LocalDBCtrl.GetBool(KnowsGap) && map.IsGround(Gap with { x = Gap.x - 1 }) && map.IsGround(Gap with { x = Gap.x + 1 }) ? Object : null;
        Block.SetActive(Place != null);
    }
}
