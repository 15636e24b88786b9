using System.Diagnostics.CodeAnalysis;

namespace Game.Presentation.Effects;

/// <summary>Keeps copies of all effects that are asked for by name, so that a battle need not make any. It outlives scenes.</summary>
public sealed class FXPoolController : VComponent
{
    const int INIT_POOL_COUNT = 3;

    readonly Dictionary<string, List<PooledFX>> dic = [];
    bool fxInited;

    [field: ThreadStatic] public static FXPoolController? instance { get; private set; }

    /// <summary>An effect that nobody uses; play it. Without one of that name there is none.</summary>
    public bool TryFetchFX(string fxName, [NotNullWhen(true)] out PooledFX? fx)
    {
        fx = FetchFX(fxName);
        return fx != null;
    }

    /// <inheritdoc cref="TryFetchFX"/>
    public PooledFX? FetchFX(string fxName)
    {
        if (dic.TryGetValue(fxName, out var copies))
            foreach (var copy in copies)
                if (!copy.Object.IsSwitchedOn)
                    return copy;
        if (copies == null && fxInited || SourcesLoader.FetchEffect(fxName)?.Copy(Object).Find<PooledFX>() is not { } made)
            return null;
        (copies ?? (dic[fxName] = [])).Add(made);
        return made;
    }

    protected override void OnCreate() => instance = this;

    protected override void OnStart()
    {
        Scene.Loaded += RecycleAll;
        if (SourcesLoader.AllFXesLoaded)
            Fill();
        else
            SourcesLoader.onAllFXesLoaded += Fill;
    }

    protected override void OnDestroy()
    {
        Scene.Loaded -= RecycleAll;
        SourcesLoader.onAllFXesLoaded -= Fill;
    }

    void Fill()
    {
        var stock = Object.Add(new SceneObject("stock"));
        stock.SetActive(false); // nothing of the copies starts before it is played
        foreach (var (name, template) in SourcesLoader.dicFX)
            if (!dic.ContainsKey(name) && template.Find<PooledFX>() != null)
                dic[name] = [.. Enumerable.Range(0, INIT_POOL_COUNT).Select(_ => MakeIdle(template, stock))];
        stock.SetActive(true);
        fxInited = true;
    }

    static PooledFX MakeIdle(SceneObject template, SceneObject stock)
    {
        var copy = template.Copy(stock);
        copy.SetActive(false);
        return copy.Get<PooledFX>();
    }

    void RecycleAll(SceneLoad load)
    {
        foreach (var copies in dic.Values)
            foreach (var copy in copies)
                if (copy.Object.IsSwitchedOn)
                    copy.Recycle();
    }
}
