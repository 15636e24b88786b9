namespace Engine.Effects;

/// <summary>What an effect has put into the scene. It stays until it has faded, whatever becomes of its maker.</summary>
abstract class Trace(Component maker)
{
    [field: ThreadStatic] static List<Trace> Shown => field ??= [];

    SceneObject? scene;

    /// <summary>Draws what there is now.</summary>
    /// <returns>False when nothing is left.</returns>
    protected abstract bool Draw(EffectBatch batch);

    /// <summary>Removes all of it at once.</summary>
    public abstract void Clear();

    /// <summary>Puts it into the scene, unless it is there.</summary>
    protected void Show()
    {
        if (scene == null)
            Shown.Add(this);
        scene ??= Scene.Active;
    }

    /// <summary>Removes all of a kind at once, whoever has made them.</summary>
    internal static void ClearAll<T>() where T : Trace
    {
        foreach (var trace in Shown)
            if (trace is T)
            {
                trace.scene = null;
                trace.Clear();
            }
        Shown.RemoveAll(static trace => trace is T);
    }

    internal static void DrawAll(EffectBatch batch, in View view)
    {
        var left = 0;
        for (var i = 0; i < Shown.Count; i++)
            if (Shown[i].Draw(batch, view))
                Shown[left++] = Shown[i];
        Shown.RemoveRange(left, Shown.Count - left);
    }

    bool Draw(EffectBatch batch, in View view)
    {
        if (scene is { IsDestroyed: false } && (!view.Shows(maker.Object) || Draw(batch)))
            return true;
        scene = null;
        Clear();
        return false;
    }
}
