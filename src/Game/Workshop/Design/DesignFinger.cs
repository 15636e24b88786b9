namespace Game.Workshop.Design;

/// <summary>Fingers that build: a tap does what the editor's mode says, and two taps are the corners of a box. Drags move the view.</summary>
public sealed class DesignFinger : VComponent
{
    /// <summary>The first corner of a box.</summary>
    XYZPos? corner;

    static CMapDesignSceneModule Map => CMapDesignSceneModule.Instance!;

    protected override void OnEnable()
    {
        Gestures.Tapped += Tap;
        Gestures.DoubleTapped += Tap;
        CMapDesignSceneModule.onBuildModeChanged += Forget;
    }

    protected override void OnDisable()
    {
        Gestures.Tapped -= Tap;
        Gestures.DoubleTapped -= Tap;
        CMapDesignSceneModule.onBuildModeChanged -= Forget;
    }

    void Forget(CMapBuildMode mode) => corner = null;

    void Tap(Gesture gesture)
    {
        var isTaking = Map.CurrentMode is CMapBuildMode.DeleteMode or CMapBuildMode.DeleteMode_Batch;
        var isBatch = Map.CurrentMode >= CMapBuildMode.BuildMode_Batch && (isTaking || !CMapDesignSceneModule.IsUniqueObject(Map.Current_IDWithRot));
        if (CellAim.At(gesture.Start, isTaking) is not { } aim || !isTaking && !isBatch && TryChange(aim.Cell))
            return;
        var isFirst = isBatch && corner == null;
        var box = CellRange.Between(isBatch ? corner ?? aim.Cell : aim.Cell, aim.Cell);
        if (isTaking)
            Map.Remove(box);
        else if (Map.Build(box) == 0 && !isFirst && Map.FindObstacle(aim.Cell, Map.Current_IDWithRot) is { } obstacle)
            Toast.Show(Localization.Get(obstacle));
        corner = isFirst ? aim.Cell : null;
    }

    /// <summary>A thing that has something to say opens that; one like that in hand, on the level on which he builds, goes again.</summary>
    static bool TryChange(XYZPos cell)
    {
        if (Map.ThingAt(cell)?.OpenEdit() == true)
            return true;
        if (Map.Floor != cell.y || Map.TypeAt(cell) != Map.Current_IDWithRot)
            return false;
        Map.Remove(new(cell, cell));
        return true;
    }
}
