using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>The largest Jack of the house climbs no hills: he flies.</summary>
[Resource("Props/Aviator")]
sealed class Aviator : Belonging<AviatorModel>
{
    static readonly Clip Humming = new Clip("humming") { IsEndless = true }.Turn(AviatorModel.Propeller, [(0, default), (1.2f, new(0, 0, 360))]);

    protected override Vector3 Size => new(5.2f, 4, 5.2f);
    protected override Clip Habit => Humming;
}
