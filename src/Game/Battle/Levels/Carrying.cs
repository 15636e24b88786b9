using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>For what takes a tank along, whether its driver likes it or not.</summary>
static class Carrying
{
    /// <summary>Moves it, whatever is in its way: <c>foreach (var step in tank.Carry(…)) yield return step;</c> Whoever leaves the loop early lets go of
    /// it.</summary>
    /// <param name="way">Its place and its turn for each share of the time.</param>
    /// <param name="evenDead">Whether it goes on with its wreck. Otherwise that falls down where it died.</param>
    public static IEnumerable<Wait> Carry(this NetTankBody tank, float seconds, Func<float, (Vector3 Place, Quaternion Turn)> way, bool evenDead = false)
    {
        using var carried = tank.PickUp();
        for (var time = 0f; time < seconds && !tank.IsDestroyed && (evenDead || tank.hp > 0);)
        {
            time += Time.Step;
            var (place, turn) = way(Math.Min(1, time / seconds));
            tank.RigidBody!.MoveTo(place, turn);
            yield return Wait.Step;
        }
    }
}
