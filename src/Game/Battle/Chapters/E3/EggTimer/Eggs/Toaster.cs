using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>
/// A toaster that has toasted the hidden cube of the level. When half of the time has gone by it pops, and the cube hangs before it for a moment. Whoever was too
/// slow waits until it has toasted it again.
/// </summary>
[Resource("Props/Toaster")]
sealed class Toaster : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Model.Of<ToasterModel>().Stand();
        return new(name) { new Obstacle { Size = ToasterModel.Size }, look, new Popping { Look = look } };
    }

    sealed class Popping : Component
    {
        /// <summary>Seconds: for how long it glows before, how long the cube flies, hangs there, warns that it goes and stays away, and the toast is in the air.</summary>
        const float Glowing = 8, Flight = 0.6f, Hang = 5, Warning = 1.5f, Rest = 12, Jump = 1.1f;

        /// <summary>How high the toast flies, in metres.</summary>
        const float High = 3.4f;

        double poppedAt = double.MaxValue;
        CubeBonus? cube;
        SphereCollider? reach;
        SceneObject[] toasts = [];
        SceneObject wires = null!, lever = null!;
        Vector3 place;

        public required SceneObject Look { get; init; }

        EggClock? Clock => field ??= Scene.Find<EggClock>();

        /// <summary>Seconds until it pops, as far as one knows.</summary>
        float Due => poppedAt < double.MaxValue ? cube.Alive() != null ? (float)(poppedAt - Time.Now) + Flight + Hang + Rest : float.MaxValue
            : Clock is { Left: { } left, Passed: var passed } ? (left - passed) / 2 : float.MaxValue;

        protected override void OnCreate()
        {
            toasts = [Look.Part("toast 0"), Look.Part("toast 1")];
            (wires, lever) = (Look.Part("wires"), Look.Part("lever"));
        }

        protected override void OnStart()
        {
            if (Scene.Find<CubeBonus>() is not { } hidden)
                return; // the player has it already
            (cube, place, reach) = (hidden, hidden.Object.Position, hidden.Object.Get<SphereCollider>());
            Hide();
        }

        protected override void OnFixedUpdate()
        {
            var age = (float)(Time.Now - poppedAt);
            if (Due < 0)
                Pop();
            else if (age is > 0 and < Hang + Flight && cube.Alive() is { } here)
            {
                var part = Math.Min(1, age / Flight);
                here.Object.Position = Vector3.Lerp(Object.Position, place, part) + new Vector3(0, High * 4 * part * (1 - part), 0);
                here.Object.LocalScale = new(age > Hang + Flight - Warning ? 0.8f + 0.2f * MathF.Sin(age * 22) : 1);
            }
            else if (age > 0 && reach is { IsEnabled: true })
                Hide();
        }

        protected override void OnLateUpdate()
        {
            if (!Screen.IsWatched)
                return;
            var (age, heat) = ((float)(Time.Now - poppedAt), 1 - Due / Glowing);
            var isIn = heat > 0;
            wires.SetActive(isIn && (heat > 0.75f || (int)(heat * 24) % 2 == 0));
            lever.LocalPosition = lever.LocalPosition with { Y = isIn ? 0.7f : 1.7f };
            var part = Math.Clamp(age / Jump, 0, 1);
            for (var i = 0; i < toasts.Length; i++)
            {
                var height = isIn ? float.Lerp(ToasterModel.Out, ToasterModel.In, Math.Min(1, heat * 12)) + 0.04f * heat * MathF.Sin((float)(Time.Now * 50 % Math.Tau))
                    : ToasterModel.Out + High * (1 + 0.2f * i) * 4 * part * (1 - part);
                (toasts[i].LocalPosition, toasts[i].LocalRotation) = (toasts[i].LocalPosition with { Y = height }, Space.Turn(360 * part * (i == 0 ? 1 : -1), 0));
            }
        }

        void Pop()
        {
            poppedAt = Time.Now;
            BattlefieldSounds.Spring.PlayAt(Object.Position);
            HouseSounds.Clack.PlayAt(Object.Position);
            reach?.IsEnabled = true;
        }

        void Hide()
        {
            reach!.IsEnabled = false;
            cube!.Object.Position = Object.Position;
            cube.Object.LocalScale = new(0.01f);
        }
    }
}
