namespace Game.Framework;

/// <summary>The home of what lives as long as the program, whatever scene is shown. There is one: others that scenes may bring go at once.</summary>
public sealed class ModuleRoot : Component
{
    [field: ThreadStatic] public static ModuleRoot? instance { get; private set; }

    /// <summary>Made when somebody first asks for it.</summary>
    public static ModuleRoot Singleton => instance.Alive() ?? Template.Make("System/Module").Get<ModuleRoot>();

    protected override void OnCreate()
    {
        if (instance.Alive() != null)
        {
            Object.DestroyNow();
            return;
        }
        instance = this;
        Scene.Keep(Object);
    }
}
