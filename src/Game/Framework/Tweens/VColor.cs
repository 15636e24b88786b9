namespace Game.Framework.Tweens;

/// <summary>Colours the graphic and the model of its object, whichever it has.</summary>
public sealed class VColor : VBase
{
    Graphic? graphic;
    ModelView? model;

    public Color from { get; set; } = Color.White;
    public Color to { get; set; } = Color.White;

    protected override void SetTrans(float value)
    {
        var color = Color.Lerp(from, to, value);
        (graphic ??= Object.Find<Graphic>())?.Color = color;
        (model ??= Object.Find<ModelView>())?.Color = color;
    }
}
