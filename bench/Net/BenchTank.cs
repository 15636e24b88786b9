/*
 * Stands for a player's tank on the network. The owner moves it in each fixed step and sends a
 * DriveStep with AddStep; its handler passes that on through ShowStep, and the receiving handler
 * counts it in StepsSeen. That count is kept per thread, because each client of the benchmark runs
 * on its own.
 */
namespace Bench.Net;

/// <summary>Says where it is 50 times a second, and takes some damage.</summary>
public partial class BenchTank : NetComponent
{
    int frame;

    [Sync] public partial int Health { get; set; } = 1000;

    [Command(Channel.Unreliable)] public partial void AddStep(int frame, char kind, Payload step);
    void OnAddStep(int frame, char kind, Payload step) => ShowStep(frame, kind, step);

    [ClientCall(Channel.Unreliable, SkipOwner = true)] public partial void ShowStep(int frame, char kind, Payload step);
    void OnShowStep(int frame, char kind, Payload step) => StepsSeen += step.TryRead(out DriveStep _) ? 1 : 0;

    /// <summary>Of all tanks, by this client.</summary>
    [field: ThreadStatic] public static int StepsSeen { get; private set; }

    protected override void OnFixedUpdate()
    {
        frame++;
        // Where the tank is not its own, the server takes one health every 25 steps, so a synced
        // value changes twice a second.
        if (IsMine)
            Drive();
        else if (Network.IsServer && frame % 25 == 0)
            Health--;
    }

    /// <summary>In curves, over hills, each tank in its own way.</summary>
    void Drive()
    {
        var (heading, slope) = (frame * 0.013f + Net.Id * 1.7f, frame * 0.05f + Net.Id * 2.3f);
        // The id sets pace and phase: tank 3 goes 0.07 + 0.012 = 0.082 a step over the ground.
        var way = new Vector3(MathF.Sin(heading), 0.3f * MathF.Sin(slope), MathF.Cos(heading)) * (0.07f + 0.004f * Net.Id);
        Object.Rotation = Space.Turn(8 * MathF.Sin(slope), float.RadiansToDegrees(heading), 5 * MathF.Cos(slope));
        Object.Position += way;
        AddStep(frame, '1', Payload.Of(new DriveStep(Object.Position, Object.Rotation, way, 1)));
    }
}
