using Game.Battle.Screens;
using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>A compartment of the drawer, with a kind of thing to build with. A click takes one in hand, and each further click turns it.</summary>
sealed class CMapDesign_Obj2DButton : VButton
{
    public const float Side = 84;

    static readonly BoxLook
        Felt = new() { Top = Color.Hex(0x24304F), Bottom = Color.Hex(0x3D4E7C), BorderWidth = 2, Border = Color.Hex(0x5A3A1E), BorderBottom = Color.Hex(0xE2B27A) },
        TooMany = Felt with { Top = Color.Hex(0x7E1F33), Bottom = Color.Hex(0xC93A4C) },
        Chosen = new()
        {
            Top = Color.Hex(0x2C6FED), Bottom = Color.Hex(0x7CC8FF), BorderWidth = 3, Border = Color.White, BorderBottom = Color.Hex(0xD5ECFF), Shadow = 12,
            ShadowDrop = 0, ShadowColor = Color.Hex(0x9AD4FF, 0.8f),
        },
        ChosenTooMany = Chosen with { Top = TooMany.Top, Bottom = TooMany.Bottom!.Value };

    static readonly TextStyle Count = new() { Size = 16, Outline = 0.1f };

    /// <summary>How much larger the thing in hand is, and how far one hops that is missing.</summary>
    const float Growth = 0.16f, Hop = 13;

    /// <summary>How far the picture of a tank reaches out of its compartment: it has much air around it.</summary>
    const float TankSize = 44;

    Spring size = new(420, 17);

    /// <summary>The number of the thing.</summary>
    public required int rawTypeID
    {
        get;
        init => (field, IDWithRot) = (value, $"{value}");
    }

    /// <summary>Its number with the turn in which the thing would stand.</summary>
    public string IDWithRot { get; private set; } = "";

    public bool canRotate => CMapDesignSceneModule.CanRotate($"{rawTypeID}");

    /// <summary>How many of them a map may hold, turned alike.</summary>
    public int limitCount => CMapCommon.GetObjLimitCount(rawTypeID, CMapCenter.CurrentDesignMapGameMode);

    /// <summary>Whether the map can't be played without one.</summary>
    public bool IsMissing { get; set; }

    public required Box bg { get; init; }
    public required PictureView image { get; init; }
    public required Label text { get; init; }
    public required UiObject lockImg { get; init; }

    /// <summary>Quarter turns to the right.</summary>
    public int CurrentRotation
    {
        get;
        set
        {
            if (!canRotate || value == field)
                return;
            field = value % 4;
            IDWithRot = new Block(rawTypeID, field).TypeID;
            image.Picture = ThingPhoto.Of(IDWithRot);
        }
    }

    /// <param name="mark">The key that takes it, if there is one.</param>
    public static UiObject Build(int rawID, string mark)
    {
        var key = new CMapDesign_Obj2DButton
        {
            rawTypeID = rawID, bg = new(Felt, 10), image = new() { Picture = ThingPhoto.Of($"{rawID}") }, text = new("", Count) { Align = Anchor.BottomRight },
            lockImg = new("lock", Anchor.BottomRight, at: new(-4, 4), size: new(30)) { new Icon("lock") },
        };
        return new($"{rawID}", size: new(Side))
        {
            key.bg,
            key,
            new("picture", Anchor.Fill, at: new(0, 3), size: new(CMapCommon.IsTank(rawID) ? TankSize : -6)) { key.image },
            new("count", Anchor.Fill, at: new(-5, 1), size: new(-8)) { key.text },
            key.lockImg,
            new("mark", Anchor.TopLeft, at: new(25, 3), size: new(0, 25)) { new KeyMark(mark) },
        };
    }

    /// <summary>Whether the player need not buy it first, or has done so.</summary>
    public bool Unlocked() => IsUnlocked(rawTypeID);

    public static bool IsUnlocked(int rawID) => TableReader.ConstructItemsTable[rawID] is not { need_unlock: > 0 and var item } || PlayerData.Singleton.IfStoreContainsData(item);

    public override void OnClick()
    {
        if (!Unlocked())
        {
            Toast.Show(Localization.Get("need_unlock_in_store"));
            return;
        }
        var map = CMapDesignSceneModule.Instance!;
        if (map.Current_IDWithRot == IDWithRot)
            CurrentRotation++;
        if (map.Current_IDWithRot != IDWithRot)
            map.Current_IDWithRot = IDWithRot;
    }

    /// <summary>Says how many stand there, whichever way they look, and whether those are too many: each way has the limit for itself.</summary>
    /// <returns>True if they are.</returns>
    public bool CheckIfAboveCount()
    {
        var counts = Enumerable.Range(0, canRotate ? 4 : 1).Select(turn => CMapDesignSceneModule.Instance!.CountOf(new Block(rawTypeID, turn).TypeID)).ToArray();
        var isAbove = counts.Max() > limitCount;
        var (count, limit) = isAbove ? (counts.Max(), limitCount) : (counts.Sum(), limitCount * counts.Length);
        text.Text = HasOwnLimit ? $"{count}/{limit}" : count > 0 ? $"{count}" : "";
        bg.Look = (isAbove, IsInHand) switch { (true, true) => ChosenTooMany, (true, false) => TooMany, (false, true) => Chosen, _ => Felt };
        return isAbove;
    }

    protected override void OnCreate()
    {
        CMapDesignSceneModule.onCurrentTypeIDChanged += OnCurrentTypeIDChanged;
        lockImg.SetActive(!Unlocked());
        text.Object.SetActive(Unlocked());
        image.Color = Unlocked() ? Color.White : Color.White.Fade(0.45f);
    }

    protected override void OnDestroy() => CMapDesignSceneModule.onCurrentTypeIDChanged -= OnCurrentTypeIDChanged;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        size.Follow(IsInHand || IsHovered ? 1 : 0, Time.RealDelta);
        image.Rect.LocalScale = new(1 + Growth * size.Value);
        image.Rect.Shift = new(0, IsMissing ? Hopping.Height * Hop : 0);
    }

    bool IsInHand => CMapDesignSceneModule.Instance!.Current_IDWithRot == IDWithRot;

    /// <summary>Of the usual one nobody ever comes near.</summary>
    bool HasOwnLimit => limitCount != CMapCommon.GetObjLimitCount(CMapCommon.CUBE, CMapCenter.CurrentDesignMapGameMode);

    /// <summary>It may have been turned elsewhere.</summary>
    void OnCurrentTypeIDChanged(string typeID)
    {
        if (new MapThing(typeID, default) is var thing && thing.RawID == rawTypeID)
            CurrentRotation = thing.Rotation;
        CheckIfAboveCount();
    }
}
