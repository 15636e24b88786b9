namespace Game.Combat;

// What has left it, such as a drone.
public abstract partial class BaseTankBody
{
    readonly List<SceneObject> looseParts = [];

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
        foreach (var part in looseParts)
            if (!part.IsDestroyed && !part.IsIn(Object))
                part.Destroy();
        looseParts.Clear();
    }
}
