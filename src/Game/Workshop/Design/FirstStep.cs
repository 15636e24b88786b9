using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Shows somebody who has never built what one click does: a block of glass hangs in the gap of the practice table, with a mouse beside it whose left button blinks.</summary>
sealed class FirstStep : VComponent
{
    public static readonly XYZPos Gap = new(3, 0, 1);
    static readonly Color Glass = Color.Hex(0xCFEFFF, 0.5f);

    public required SceneObject Hint { get; init; }

    /// <summary>Whether the block of glass hangs there.</summary>
    static bool IsShown => CMapDesignSceneModule.Instance is { IsUntouched: true, HasSteps: false };

    /// <summary>Whether the first click there closes the gap: who points near the glass, or at the mouse above it, means the glass.</summary>
    public static bool IsInGap(XYZPos cell) => cell.x == Gap.x && cell.y == Gap.y && IsShown && !CMapDesignSceneModule.Instance!.IsFull(cell);

    public static SceneObject Build()
    {
        var block = ThingLook.Draft(new($"{CMapCommon.CUBE}", Gap));
        block.LocalPosition = MapBlocks.PlaceOf(Gap);
        foreach (var view in block.FindAllBelow<ModelView>())
            (view.Color, view.CastsShadow) = (Glass, false);
        return new("first step")
        {
            new("hint", out var hint, active: false)
            {
                block,
                new SceneObject("beside it", at: MapBlocks.PlaceOf(Gap) + new Vector3(0, 4.9f, 0), scale: new(0.022f))
                {
                    new Towards(),
                    new UiObject("mouse", size: new(96)) { new Canvas { IsInScene = true }, new("rest", Anchor.Fill) { new Icon("mouse") }, new("click", Anchor.Fill) { new Icon("mouse_click"), new Blink() } },
                },
            },
            new FirstStep { Hint = hint },
        };
    }

    protected override void OnUpdate() => Hint.SetActive(IsShown);

    /// <summary>Looks at the player, and bobs.</summary>
    sealed class Towards : VComponent
    {
        protected override void OnLateUpdate()
        {
            Object.Rotation = Camera.Main?.Object.Rotation ?? Quaternion.Identity;
            Object.LocalPosition = MapBlocks.PlaceOf(Gap) + new Vector3(0, 4.9f + 0.25f * MathF.Sin((float)Time.RealNow * 3), 0);
        }
    }

    sealed class Blink : UiComponent
    {
        protected override void OnUpdate() => Rect.Find<Icon>()!.Color = Color.White.Fade(Time.RealNow % 0.8 < 0.4 ? 1 : 0);
    }
}
