namespace Tests.Objects;

/// <summary>Hooks that switch, move, make and destroy things at random, and a component that insists on its contract.</summary>
public class ChaosTests
{
    [field: ThreadStatic] static Random Random { get => field ??= new(0); set; }
    [field: ThreadStatic] static List<SceneObject> Things => field ??= [];

    [GameTest]
    public void The_contract_holds_whatever_hooks_do([Range(1, 20)] int seed)
    {
        Random = new(seed);
        var calls = 0;
        for (var frame = 0; frame < 300; frame++)
        {
            Disturb();
            Frames();
            Things.RemoveAll(thing => thing.IsDestroyed);
            foreach (var strict in Application.Current.Root.FindAllBelow<Strict>(inactive: true))
                calls += strict.Check();
        }
        Assert.That(calls, Is.GreaterThan(1000));
    }

    static void Disturb()
    {
        if (Things.Count < 60)
        {
            var thing = new SceneObject($"{Things.Count}", active: Random.Next(4) > 0) { new Strict(), new("part") { new Strict { Heft = Random.Next(3) } } };
            Things.Add(thing);
            if (Pick() is { } parent && parent != thing && Random.Next(2) == 0 && parent.Alive() != null)
                Try(() => parent.Add(thing));
            if (thing is { Parent: null, IsDestroyed: false })
                Scene.Active.Add(thing);
        }
        if (Pick().Alive() is not { } other)
            return;
        switch (Random.Next(9))
        {
            case 0: other.Destroy(); break;
            case 1: other.DestroyNow(); break;
            case 2 or 3: other.SetActive(!other.IsSwitchedOn); break;
            case 4: Try(() => other.SetParent(Pick())); break;
            case 5 or 6 when other.Components.Count > 0: other.Components[0].IsEnabled ^= true; break;
            case 7 when other.Components.Count > 0: other.Remove(other.Components[0]); break;
            case 8: Try(() => other.Add(new Strict())); break;
        }
    }

    static SceneObject Pick() => Things[Random.Next(Things.Count)];

    /// <summary>The core refuses some of this with a clear word: to put a thing below itself or to add to the dying.</summary>
    static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (InvalidOperationException)
        {
        }
    }

    sealed class Strict : Component
    {
        bool isCreated, isEnabled, isStarted, isGone;
        int frame, calls;

        public int Heft { get; init; }
        protected override int Weight => Heft;

        protected override void OnCreate() => Expect(!isCreated && !isGone && Object.IsActive, () => isCreated = true);
        protected override void OnEnable() => Expect(isCreated && !isEnabled && !isGone, () => isEnabled = true);
        protected override void OnStart() => Expect(isEnabled && !isStarted, () => isStarted = true);
        protected override void OnUpdate() => Expect(isEnabled && isStarted && IsActive && frame != Time.Frame, () => frame = Time.Frame);
        protected override void OnDisable() => Expect(isEnabled && !isGone, () => isEnabled = false);
        protected override void OnDestroy() => Expect(isCreated && !isEnabled && !isGone, () => isGone = true);

        /// <summary>Between frames, what is wanted is what is.</summary>
        public int Check()
        {
            Assert.That((isEnabled, IsActive), Is.EqualTo((Object.IsActive && IsEnabled, Object.IsActive && IsEnabled)), $"{this}");
            Assert.That(isGone || IsDestroyed, Is.False, $"{this} is dead but still there");
            return calls;
        }

        void Expect(bool condition, Action change)
        {
            calls++;
            if (!condition)
                Log.Error($"{this} breaks the contract: {(isCreated, isEnabled, isStarted, isGone, frame == Time.Frame)} {Environment.StackTrace}");
            change();
            if (Random.Next(12) == 0)
                Disturb();
        }
    }
}
