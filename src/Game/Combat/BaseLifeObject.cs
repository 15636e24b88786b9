namespace Game.Combat;

/// <summary>Whatever can be hurt and destroyed in a battle.</summary>
public abstract class BaseLifeObject : BaseNetComponent;
