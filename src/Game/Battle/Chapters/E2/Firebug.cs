using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>The largest jack-in-the-box of the house has found the matches.</summary>
[Resource("Props/Firebug")]
sealed class Firebug : Belonging<FirebugModel>
{
    protected override Vector3 Size => new(GreatJackModel.Side, 4, GreatJackModel.Side);
}
