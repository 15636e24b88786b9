using System.Globalization;

namespace Game.Social.Comments;

/// <summary>A comment on a banner that a toy plane pulls across the screen.</summary>
public sealed class BarrageText : UiComponent
{
    /// <summary>Units from row to row.</summary>
    const float lineHeight = 70;

    /// <summary>How far behind the canvas it begins and flies; and where it waits for the next time.</summary>
    const float FirstDepth = 30, Depth = 1, Hangar = 980;

    /// <summary>Between two banners of a row.</summary>
    const float Gap = 20;

    int myRow = -1;
    bool occupied;
    float minx, canvasHalf, textWidth;

    public required Label currentText { get; init; }

    /// <summary>Marks what the player himself has said.</summary>
    public required Graphic outLine { get; init; }

    public required VAlpha fade { get; init; }

    /// <summary>Whether it shows a comment, be it seen now or not.</summary>
    public bool used { get; private set; }

    /// <summary>Units a second.</summary>
    public static float Speed => Config.barrageSpeed;

    /// <param name="size">Of the letters.</param>
    /// <param name="row">From 0, the lowest.</param>
    public void Init(BarrageInfo info, string size, int row, float posX)
    {
        if (!BarragesController.barrageTextPool.Contains(this))
            BarragesController.barrageTextPool.Add(this);
        (used, occupied, myRow, BarragesController.barrageRows[row]) = (true, true, row, false);
        Object.SetActive(BarragesController.open);
        (currentText.Text, currentText.Size) = (info.content, int.Parse(size, CultureInfo.InvariantCulture));
        AddBarrageTextType(info);
        UpdateMinX();
        Object.LocalPosition = new(posX, lineHeight * row, FirstDepth);
        fade.SetPercent(1);
    }

    public void AddBarrageTextType(BarrageInfo info) => outLine.IsEnabled = info.barrageType == BarrageType.Self;

    /// <summary>Finds out where the end of the text has left the screen.</summary>
    public void UpdateMinX()
    {
        Rect.Width = textWidth = currentText.PreferredSize.X;
        canvasHalf = (Rect.Canvas?.Rect.Width ?? Screen.UsualSize.X) / 2;
        minx = -canvasHalf - textWidth;
    }

    public void OpenOrClose(bool open)
    {
        if (open)
            Object.SetActive(true);
        fade.Play(open);
    }

    protected override void OnCreate() => fade.onTweenFinished += OnCallBack;

    protected override void OnDestroy()
    {
        BarragesController.barrageTextPool.Remove(this);
        fade.onTweenFinished -= OnCallBack;
    }

    protected override void OnUpdate()
    {
        var (x, y) = (Object.LocalPosition.X + Speed * Time.Delta, Object.LocalPosition.Y);
        if (x < minx)
        {
            (used, x) = (false, Hangar);
            Object.SetActive(false);
        }
        Object.LocalPosition = new(x, y, Depth);
        if (!occupied || x >= canvasHalf - textWidth - Gap)
            return;
        (occupied, BarragesController.barrageRows[myRow]) = (false, true);
    }

    void OnCallBack(bool forward)
    {
        if (!forward)
            Object.SetActive(false);
    }
}
