namespace Game.Garage.Maps;

/// <summary>
/// What stands on the shelf for a map: an open box while the player builds, a card with its photo while others judge it, and then a box that is tied up. It keeps
/// to its cell of the interface, and shrinks away at the ends of the board.
/// </summary>
sealed class MapBox : VComponent
{
    /// <summary>Degrees of the lid: while he builds, and of the box that he has chosen.</summary>
    const float Ajar = 24, Open = 33;

    /// <summary>Metres that the chosen one comes forward, and how much larger it gets.</summary>
    const float Forward = 0.1f, Larger = 0.07f;

    static readonly Color Red = Color.Hex(0xE5533A), Green = Color.Hex(0x3E9E58), Blue = Color.Hex(0x3B78D8), Yellow = Color.Hex(0xF2B42E), Plus = Color.Hex(0x4DB35E), Faint = Color.Hex(0xBBD8F2);

    Spring lid = new(190, 12), chosen = new(260, 15), arrival = new(330, 15);
    SceneObject box = null!, card = null!;
    SceneObject? shown;

    public required CMapHome_UICell Cell { get; init; }

    /// <summary>What one sees in front of it.</summary>
    public required MapFace Face { get; init; }

    public static MapBox Build(CMapHome_UICell cell)
    {
        var face = MapFace.Build();
        var box = new MapBox { Cell = cell, Face = face.FindBelow<MapFace>(inactive: true)! };
        MapShelf.instance!.Put(new("map") { box, face });
        return box;
    }

    /// <summary>The colour of the boxes for a kind of maps.</summary>
    public static Color ColorOf(CMapGameMode mode, bool isForPractice) => isForPractice ? Yellow : mode == CMapGameMode.PVE ? Green : mode == CMapGameMode.PVP ? Red : Blue;

    /// <summary>Follows what the cell shows now.</summary>
    public void Show()
    {
        var state = Cell.myDataClass?.open_state;
        var thing = state is null or CMapCommon.MAP_STATE_IN_REVIEW_1 ? card : box;
        foreach (var other in new[] { box, card })
            other.SetActive(other == thing);
        card.Part("plan").SetActive(state == null);
        card.Part("plus").Get<ModelView>().TeamColor = Cell.MayBegin ? Plus : Faint;
        if (thing != shown)
            arrival.Jump(shown == null ? 0 : -0.4f);
        shown = thing;
        foreach (var view in box.FindAllBelow<ModelView>(inactive: true))
            view.TeamColor = ColorOf(Cell.gameMode, Cell.IsForPractice);
        box.Part("string").SetActive(state >= CMapCommon.MAP_STATE_REVIEW_PASSED_3);
        box.Part("toys").SetActive(state < CMapCommon.MAP_STATE_REVIEW_PASSED_3 && Cell.HasMap);
        Face.Object.SetActive(state != null);
    }

    protected override void OnCreate()
    {
        Object.Add(box = Model.Of<MapBoxModel>().Stand());
        Object.Add(card = Model.Of<MapCardModel>().Stand());
    }

    protected override void OnUpdate()
    {
        if (!Cell.Object.IsActive || Cell.Rect.Canvas is not { } canvas)
            return;
        var (offset, width) = (Cell.Board.PointToLocal(Cell.Rect.Position).X - Cell.Board.Area.Centre.X, Cell.Rect.Width);
        var hidden = Math.Clamp(MathF.Abs(offset) + (width - Cell.Board.Width) / 2, 0, width);
        var (isOpen, isChosen) = (Cell.myDataClass is { open_state: CMapCommon.MAP_STATE_IN_DESIGN_0 or CMapCommon.MAP_STATE_REVIEW_REJECT_2 }, Cell.IsChosen);
        lid.Follow(!isOpen ? 0 : isChosen ? Open : Cell.IsHovered ? (Ajar + Open) / 2 : Ajar, Time.RealDelta);
        chosen.Follow(isChosen ? 1 : Cell.IsHovered ? 0.35f : 0, Time.RealDelta);
        arrival.Follow(0, Time.RealDelta);
        var foot = Cell.Rect.PointToWorld(new(-MathF.Sign(offset) * hidden / 2, CMapHome_UICell.Foot, 0));
        Object.LocalPosition = MapShelf.At(new(foot.X, foot.Y), canvas) - new Vector3(0, 0, Forward * chosen.Value);
        Object.LocalScale = new Vector3(1 - arrival.Value * 0.5f, 1 + arrival.Value, 1) * ((1 - hidden / width) * (1 + Larger * chosen.Value));
        box.Part("lid").LocalRotation = Space.Turn(MathF.Max(0, lid.Value), 0, 0);
        if (Cell.isAddBtn && Cell.MayBegin)
            card.Part("plus").LocalScale = new(1 + 0.06f * MathF.Sin((float)(Time.RealNow % 2 * MathF.PI)));
    }
}
