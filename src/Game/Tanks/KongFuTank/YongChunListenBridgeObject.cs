namespace Game.Tanks.KongFuTank;

/// <summary>Stands over somebody for a while.</summary>
public sealed class YongChunListenBridgeObject : Component
{
    /// <summary>Its template.</summary>
    public const string ListenBridge = "14Misc/YongChunListenBridge";

    /// <summary>How high, in metres.</summary>
    const float Height = 2;

    /// <summary>Seconds in which it unfolds, and how far it swings, in degrees.</summary>
    const float Unfolding = 0.25f, Swing = 14;

    float duration, age;

    SceneObject? target { get => field.Alive(); set; }

    public void Activate(float d, SceneObject t)
    {
        (duration, age, target) = (d, 0, t);
        Object.SetActive(true);
        OnLateUpdate();
    }

    protected override void OnLateUpdate()
    {
        if (target is not { } over || duration < 0)
        {
            Object.SetActive(false);
            return;
        }
        duration -= Time.Delta;
        age += Time.Delta;
        Object.Position = over.Position + new Vector3(0, Height, 0);
        Object.Rotation = Space.Turn(0, Swing * MathF.Sin(age * 7));
        Object.LocalScale = new(Math.Max(0.01f, Math.Min(Ease.Spring(Math.Min(1, age / Unfolding)), duration / Unfolding)));
    }
}
