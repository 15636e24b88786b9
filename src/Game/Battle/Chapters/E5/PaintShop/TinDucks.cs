using Game.Combat.Paints;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E5;

/// <summary>Three red ducks walk past a pool of paint. The first falls in, comes out blue, and chases the others away: so one has seen what paint does.</summary>
sealed class TinDucks : Component
{
    /// <summary>Metres from one to the next, and from the pool to where they come from and run to.</summary>
    const float Gap = 1.7f, Near = 3.6f, Far = 13;

    /// <summary>Metres per second.</summary>
    const float Walk = 2.6f, Haste = 6;

    /// <summary>Seconds for which the first is in the paint, and the others stare at it.</summary>
    const float Bath = 0.5f, Stare = 0.7f;

    protected override void OnStart() => Run(Parade());

    IEnumerator<Wait> Parade()
    {
        var ducks = Enumerable.Range(0, 3).Select(i => Object.Add(new SceneObject("duck", at: new(Near + Gap * i, 0, -0.3f), turn: new(0, -90, 0))
        {
            Model.Of<TinDuckModel>().Stand(TeamColors.Enemy),
            new Waddle(),
        }).Get<Waddle>()).ToArray();
        yield return NetGameController.Beginning;
        for (var i = 0; i < ducks.Length; i++)
            ducks[i].Go(to: i == 0 ? 0 : Gap * i + 0.7f, Walk);
        yield return Wait.Until(() => ducks[0].IsThere);
        Object.Get<PaintPool>().Splash();
        ducks[0].Object.FindBelow<ModelView>()!.TeamColor = TeamColors.Own;
        yield return Wait.Seconds(Bath);
        ducks[0].Go(to: 0.3f, Walk);
        BattlefieldSounds.Squeak.PlayAt(ducks[0].Object.Position, pitch: 0.8f);
        yield return Wait.Seconds(Stare);
        foreach (var duck in ducks)
            duck.Go(Far, Haste);
        BattlefieldSounds.Squeak.PlayAt(ducks[1].Object.Position, pitch: 1.3f);
        yield return Wait.Until(() => Array.TrueForAll(ducks, static duck => duck.IsThere));
        foreach (var duck in ducks)
            duck.Object.Destroy();
    }

    /// <summary>Goes to the left and right, from one foot to the other.</summary>
    sealed class Waddle : Component
    {
        const float Beat = 11, Roll = 13, Hop = 0.14f, Turn = 540;

        float goal, pace, yaw = -90;

        public bool IsThere => Object.LocalPosition.X == goal;

        /// <param name="to">Metres to the right.</param>
        public void Go(float to, float pace) => (goal, this.pace) = (to, pace);

        protected override void OnStart() => goal = Object.LocalPosition.X;

        protected override void OnUpdate()
        {
            var place = Object.LocalPosition;
            var way = goal - place.X;
            if (way != 0)
                yaw += Math.Clamp((way > 0 ? 90 : -90) - yaw, -Turn * Time.Delta, Turn * Time.Delta);
            var beat = way == 0 ? 0 : MathF.Sin((float)(Time.Now * Beat * (1 + pace / 6) % Math.Tau));
            Object.LocalPosition = new(place.X + Math.Clamp(way, -pace * Time.Delta, pace * Time.Delta), Hop * Math.Abs(beat), place.Z);
            Object.LocalRotation = Space.Turn(0, yaw) * Space.Turn(0, 0, Roll * beat);
        }
    }
}
