using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>The largest Jack of the house climbs no hills: he flies.</summary>
[Resource("Props/PaperPilot")]
sealed class PaperPilot : Belonging<PaperPilotModel>
{
    protected override Vector3 Size => new(5.2f, 4, 5.2f);
    protected override bool IsAlive => true;
}
