namespace Game.Combat.Damages;

/// <summary>What goes off when something explodes beside it, such as a barrel. It has a collider on its object.</summary>
public interface IExplosive : IMortal
{
    SceneObject Object { get; }

    /// <summary>Where it has to be reached, in the world.</summary>
    Vector3 Center { get; }

    /// <summary>Server: lets it explode, unless it has done so already.</summary>
    void SerDetonate();
}
