using Game.Combat;

namespace Game.Battle.Chapters.E6;

/// <summary>For what takes a tank along, whether its driver likes it or not.</summary>
static class Carrying
{
    /// <summary>Moves it as long as it lives, whatever is in its way.</summary>
    /// <param name="way">Its place and its turn for each share of the time.</param>
    public static IEnumerator<Wait> Carry(this NetTankBody tank, float seconds, Func<float, (Vector3 Place, Quaternion Turn)> way)
    {
        var body = tank.RigidBody!;
        body.IsKinematic = true;
        for (var time = 0f; time < seconds && tank is { IsDestroyed: false, hp: > 0 }; time += Time.Step)
        {
            var (place, turn) = way(time / seconds);
            body.MoveTo(place, turn);
            yield return Wait.Step;
        }
        if (!tank.IsDestroyed)
            body.IsKinematic = false;
    }
}
