namespace Tests;

/// <summary>Writes its hooks into a journal as "object.Hook", and does there what a test asks for.</summary>
public class Probe : Component
{
    [field: ThreadStatic] static List<string> Journal => field ??= [];

    /// <summary>What to do in a hook, by its name without "On".</summary>
    public Dictionary<string, Action> On { get; } = [];

    /// <summary>Only these hooks are written down, if any are named.</summary>
    public string[] Only { get; init; } = [];

    public int Heft { get; init; }

    protected override int Weight => Heft;

    /// <summary>What has been written since the last call.</summary>
    public static string Read()
    {
        var text = string.Join(" ", Journal);
        Journal.Clear();
        return text;
    }

    public static void Write(string text) => Journal.Add(text);

    protected override void OnCreate() => Note("Create");
    protected override void OnEnable() => Note("Enable");
    protected override void OnStart() => Note("Start");
    protected override void OnFixedUpdate() => Note("FixedUpdate");
    protected override void OnUpdate() => Note("Update");
    protected override void OnLateUpdate() => Note("LateUpdate");
    protected override void OnDisable() => Note("Disable");
    protected override void OnDestroy() => Note("Destroy");

    /// <summary>For events.</summary>
    public void Hear() => Write($"{Object.Name} hears");

    void Note(string hook)
    {
        if (Only.Length == 0 || Only.Contains(hook))
            Write($"{Object.Name}.{hook}");
        On.GetValueOrDefault(hook)?.Invoke();
    }
}
