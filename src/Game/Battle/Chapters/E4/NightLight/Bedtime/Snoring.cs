/*
 * Keeps a few letters above a sleeper, made once and used again and again. Nothing is stored
 * between frames: place, tilt and size all follow from the clock and the letter's number.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>Lets one Z after the other rise from somebody who sleeps.</summary>
sealed class Snoring : VComponent
{
    const int Count = 3;

    /// <summary>Seconds that each of them takes, and how high it gets, in metres.</summary>
    const float Breath = 3.3f, Height = 2.4f;

    SceneObject[] letters = [];

    protected override void OnCreate() => letters = [.. Enumerable.Range(0, Count).Select(_ => Object.Add(Model.Of<ZModel>().Stand()))];

    protected override void OnLateUpdate()
    {
        for (var i = 0; i < Count; i++)
        {
            // From 0 at the bottom to 1 at the top, then over again. With three letters the shares
            // lie a third apart, so one starts every 1.1 seconds.
            var part = (float)((Time.Now / Breath + (float)i / Count) % 1);
            letters[i].LocalPosition = new(part * 1.3f + 0.18f * MathF.Sin(part * 9), part * Height, 0);
            // Set in the world, so that the letter faces the camera however the sleeper lies.
            letters[i].Rotation = (Camera.Main?.Object.Rotation ?? Quaternion.Identity) * Space.Turn(0, 0, -14 * MathF.Sin(part * 8));
            // Tiny at both ends, which hides the leap back to the bottom; halfway up it is 0.81.
            letters[i].LocalScale = new(0.01f + (0.4f + 0.8f * part) * Ease.Between(0, 0.15f, part) * (1 - Ease.Between(0.75f, 1, part)));
        }
    }

    sealed class ZModel : Model
    {
        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen) => pen.In(new Paint(0xFFF0C0, 0.2f, glow: 0.9f)).Write("Z", height: 0.7f, stroke: 0.15f);
    }
}
