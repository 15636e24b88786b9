namespace Game.Combat;

// What has left it, such as a drone.
public abstract partial class BaseTankBody
{
    readonly List<SceneObject> looseParts = [];

    /// <summary>Those that are not back yet.</summary>
    public IEnumerable<SceneObject> PartsAway => looseParts.Where(part => !part.IsDestroyed && !part.IsIn(Object));

    /// <summary>Puts a part into the scene, where it stays as the tank drives on. If it is not back by then, it goes with the tank.</summary>
    public void TakeOff(SceneObject part)
    {
        part.Detach();
        if (!looseParts.Contains(part))
            looseParts.Add(part);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        LoseParts();
    }

    void LoseParts()
    {
        foreach (var part in PartsAway)
            part.Destroy();
        looseParts.Clear();
    }
}
