using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>The largest jack-in-the-box of the house has folded a plane, and can hardly wait to throw it.</summary>
[Resource("Props/PaperPilot")]
sealed class PaperPilot : Belonging<PaperPilotModel>
{
    protected override Vector3 Size => GreatJackModel.Room;
    protected override bool IsAlive => true;
}
