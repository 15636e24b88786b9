namespace Game.Framework.Tweens;

/// <summary>Fades all graphics of its object and below, each up to the alpha that it had.</summary>
public sealed class VAlpha : VBase
{
    readonly Dictionary<Graphic, float> graphicsAlphas = [];
    List<Graphic>? graphics;
    List<IVAlpha>? tAlphas;

    public bool includeChildren { get; init; } = true;

    /// <summary>Whether <see cref="to"/> counts, or else what each graphic had.</summary>
    public bool dontUseTargetAlpha { get; init; }

    public float from { get; set; }
    public float to { get; set; } = 1;

    /// <summary>Whether it looks for graphics each time it is played: for lists whose cells come and go.</summary>
    public bool getNewGraphicsEveryTime { get; init; }

    /// <summary>Whether it then also takes their alpha of that moment as the new one to reach.</summary>
    public bool reNewAlphaEveryTime { get; init; }

    public override void Play(bool forward)
    {
        if (getNewGraphicsEveryTime)
            CollectGraphics();
        base.Play(forward);
    }

    protected override void SetTrans(float value)
    {
        if (graphics == null)
            CollectGraphics();
        for (var i = graphics!.Count - 1; i >= 0; i--)
            if (graphics[i].Alive() is { } graphic)
                graphic.Color = graphic.Color with { A = float.Lerp(from, dontUseTargetAlpha ? to : graphicsAlphas[graphic], value) };
            else
                Forget(i);
        tAlphas ??= Collect<IVAlpha>();
        tAlphas.RemoveAll(static target => target.IsDestroyed);
        foreach (var target in tAlphas)
            target.SetAlpha(float.Lerp(from, to, value));
    }

    void CollectGraphics()
    {
        graphics = Collect<Graphic>();
        graphics.RemoveAll(graphic => includeChildren && IsLeftToOthers(graphic.Object));
        foreach (var graphic in graphics)
            if (reNewAlphaEveryTime || !graphicsAlphas.ContainsKey(graphic))
                graphicsAlphas[graphic] = graphic.Color.A;
    }

    List<T> Collect<T>() where T : class
    {
        if (includeChildren)
            return Object.FindAllBelow<T>(inactive: true);
        var own = new List<T>();
        foreach (var component in Object.Components)
            if (component is T target)
                own.Add(target);
        return own;
    }

    /// <summary>What has tweens for its colour and its alpha in this group follows those.</summary>
    bool IsLeftToOthers(SceneObject thing)
    {
        if (thing.Find<VColor>() == null)
            return false;
        foreach (var component in thing.Components)
            if (component is VAlpha other && other != this && other.group == group)
                return true;
        return false;
    }

    void Forget(int index)
    {
        graphicsAlphas.Remove(graphics![index]);
        graphics.RemoveAt(index);
    }
}
