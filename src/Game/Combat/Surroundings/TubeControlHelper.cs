namespace Game.Combat.Surroundings;

/// <summary>A region, not to be seen itself, in which concrete tubes weigh so much that tanks cannot push them about.</summary>
public sealed class TubeControlHelper : VComponent, ITriggerListener
{
    const string strConcreteTube = "ConcreteTube";

    /// <summary>Kilograms.</summary>
    const float Heavy = 50;

    protected override void OnStart() => Object.Find<ModelView>()?.IsEnabled = false;

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (other.Body is { } tube && tube.Object.Name.Contains(strConcreteTube))
            tube.Mass = Heavy;
    }
}
