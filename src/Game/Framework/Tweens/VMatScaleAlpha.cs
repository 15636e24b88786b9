namespace Game.Framework.Tweens;

/// <summary>Scales and fades the graphics of its object and below about one point, which may lie anywhere on the canvas.</summary>
public sealed class VMatScaleAlpha : VRectTween
{
    readonly HashSet<ScaleFinish> mats = [];
    readonly ScaleFinish mat = new();

    public bool controlScale { get; init; } = true;
    public float sFrom { get; set; }
    public float sTo { get; set; } = 1;
    public bool controlAlpha { get; init; } = true;
    public float aFrom { get; set; }
    public float aTo { get; set; } = 1;

    /// <summary>
    /// Whether the point is this tween's to choose: that of <see cref="helpPivotTrans"/>, or else <see cref="overridePivot"/>, or else its own.
    /// </summary>
    public bool controlPivot { get; init; } = true;

    /// <summary>In the world, which on the screen means pixels.</summary>
    public Vector3 overridePivot { get; set; }

    /// <summary>The thing that the graphics come out of, on the interface or in the scene.</summary>
    public SceneObject? helpPivotTrans { get; set; }

    public override void Play(bool forward)
    {
        foreach (var graphic in Object.FindAllBelow<Graphic>(inactive: true))
            if ((graphic.Finish ??= mat) is ScaleFinish shared)
                mats.Add(shared);
        if (controlPivot && Rect.Canvas is { } canvas)
            foreach (var finish in mats)
                finish.Pivot = PivotOn(canvas);
        base.Play(forward);
    }

    protected override void SetTrans(float value)
    {
        foreach (var finish in mats)
        {
            if (controlScale)
                finish.Scale = float.Lerp(sFrom, sTo, value);
            if (controlAlpha)
                finish.Alpha = float.Lerp(aFrom, aTo, value);
        }
    }

    Vector2 PivotOn(Canvas canvas)
    {
        if (helpPivotTrans.Alive() is { } thing)
            return ScreenPlace.On(canvas, thing);
        var place = canvas.Rect.PointToLocal(overridePivot == default ? Object.Position : overridePivot);
        return new Vector2(place.X, place.Y) - canvas.Rect.Area.Centre;
    }
}
