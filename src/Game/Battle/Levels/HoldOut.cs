using Game.Battle.Lessons;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>Ends its <see cref="TeachStep"/> when the player has held out for long enough, and counts the seconds down on its banner.</summary>
sealed class HoldOut : VComponent
{
    float passed;
    int shown;

    public required float Seconds { get; init; }
    public required StepCount Banner { get; init; }

    /// <summary>Seconds that are left.</summary>
    public float Left => Math.Max(0, Seconds - passed);

    /// <summary>Whether time goes by: the player is there, and this is what he has to do.</summary>
    public bool IsRunning => TeachStep.currentTeachStep?.Object == Object && NetTankBody.Player != null;

    /// <summary>Makes the time go by quicker, as for somebody who turns the clock.</summary>
    public void Skip(float seconds) => passed += seconds;

    protected override void OnFixedUpdate()
    {
        if (!IsRunning)
            return;
        passed += Time.Delta;
        var left = (int)MathF.Ceiling(Left);
        if (left != shown)
            Banner.Show(shown = left);
        if (left == 0)
            Object.Get<TeachStep>().FinishStep();
    }
}
