namespace Engine.Objects;

// How the engine leads a component through its life.
public abstract partial class Component
{
    readonly Hook overridden;
    bool isCreated, isRetired;
    int failures;

    protected Component() => overridden = Hooks.OverriddenBy(GetType());

    /// <summary>Its place in the updates; a new one each time it becomes active, and zero while it is not.</summary>
    internal long Ticket { get; private set; }

    internal bool IsStarted { get; private set; }
    internal bool Overrides(Hook hook) => (overridden & hook) != 0;
    internal int WeightNow => Weight;
    internal void Attach(SceneObject owner) => Object = owner;
    internal void Forget(Routine routine) => routines?.Remove(routine);

    internal void Create()
    {
        if (isCreated || isRetired || !Object.IsActive)
            return;
        isCreated = true;
        Call(Hook.Create);
    }

    /// <summary>Enables or disables the component as its own switch and its object now ask for.</summary>
    internal void Refresh()
    {
        var isWanted = isCreated && !isRetired && IsEnabled && Object.IsActive;
        if (isWanted && !IsActive)
        {
            IsActive = true;
            Ticket = Application.Current.Join(this);
            Call(Hook.Enable);
        }
        else if (!isWanted && IsActive)
        {
            IsActive = false;
            Ticket = 0;
            Call(Hook.Disable);
        }
        if (Object is { IsActive: false })
            StopRoutines();
    }

    internal void Start()
    {
        if (IsStarted || !IsActive)
            return;
        IsStarted = true;
        Call(Hook.Start);
    }

    /// <summary>Runs the last hooks; the component can still be used by those of others.</summary>
    internal void Retire()
    {
        if (isRetired)
            return;
        isRetired = true;
        if (IsActive)
        {
            IsActive = false;
            Ticket = 0;
            Call(Hook.Disable);
        }
        if (isCreated)
            Call(Hook.Destroy);
        StopRoutines();
    }

    internal void Die() => (IsDestroyed, IsActive, Ticket) = (true, false, 0);

    /// <summary>Logs what a method of the component has thrown, so that the others can go on. One that fails in every frame is told of ever more rarely.</summary>
    internal void Complain(string method, Exception error)
    {
        if (BitOperations.IsPow2(++failures))
            Log.Error($"{this}: {method} failed{(failures > 1 ? $" ({failures} failures so far)" : "")}.", error);
    }

    /// <summary>Runs a hook.</summary>
    internal void Call(Hook hook)
    {
        if (!Overrides(hook))
            return;
        try
        {
            switch (hook)
            {
                case Hook.Create: OnCreate(); break;
                case Hook.Enable: OnEnable(); break;
                case Hook.Start: OnStart(); break;
                case Hook.FixedUpdate: OnFixedUpdate(); break;
                case Hook.Update: OnUpdate(); break;
                case Hook.LateUpdate: OnLateUpdate(); break;
                case Hook.Disable: OnDisable(); break;
                case Hook.Destroy: OnDestroy(); break;
            }
        }
        catch (Exception error)
        {
            Complain($"On{hook}", error);
        }
    }
}
