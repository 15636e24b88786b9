using Game.Ai.Navigation;

namespace Game.Workshop.Things;

/// <summary>Hides who stands in it.</summary>
[Resource("Construct/" + CMapCommon.BUSH_ID)]
sealed class Bush : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        Chance.Of(PlantModel.Thickets).Stand(),
        new Hideout { Obstacle = new Vector3(NavSolid.Least) }, // the computer looks for a way round it
    };

    /// <summary>Tells the map that one can hide here.</summary>
    sealed class Hideout : ConstructObject
    {
        public override void OnPutInScene()
        {
            base.OnPutInScene();
            MyRoot.Bushes.Add(pos);
        }

        public override void OnGetOutScene()
        {
            base.OnGetOutScene();
            MyRoot.Bushes.Remove(pos);
        }
    }
}
