using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Combat.Projectiles.Shells;

/// <summary>The parts that shells are made of. The pen stands at the tail, and y runs along the flight.</summary>
static class ShellShapes
{
    const float R = 0.1f;

    extension(Pen pen)
    {
        /// <summary>Blunt, and full of powder.</summary>
        public void Round(Paint body, Paint nose)
        {
            pen.In(body).Lathe(16, (0, 0), (R * 0.8f, 0), (R, 0.03f), (R, 0.27f));
            pen.In(nose).Lathe(16, (R, 0.27f), (R * 0.92f, 0.34f), (R * 0.7f, 0.41f), (R * 0.36f, 0.46f), (0, 0.475f));
            pen.Band(0.09f);
        }

        /// <summary>Long and sharp, to go through.</summary>
        public void Spike(Paint body, Paint nose)
        {
            pen.In(body).Lathe(16, (0, 0), (R * 0.72f, 0), (R * 0.88f, 0.05f), (R * 0.88f, 0.24f));
            pen.In(nose).Lathe(16, (R * 0.88f, 0.24f), (R * 0.76f, 0.33f), (R * 0.5f, 0.43f), (R * 0.2f, 0.52f), (0, 0.56f));
            pen.Band(0.1f, R * 0.9f);
        }

        /// <summary>A fat drop with a tail, which comes down on its nose.</summary>
        public void Mortar(Paint body, Paint nose)
        {
            pen.In(body).Lathe(16, (0, -0.06f), (0.04f, -0.06f), (0.045f, 0.04f), (0.11f, 0.14f), (0.138f, 0.24f));
            pen.In(nose).Lathe(16, (0.138f, 0.24f), (0.125f, 0.33f), (0.08f, 0.41f), (0.03f, 0.45f), (0, 0.455f));
            pen.In(Copper).Hoop(new(0, 0.235f, 0), Vector3.UnitY, 0.142f, 0.014f, segments: 18);
            pen.At(0, -0.03f, 0).Fins(nose, 6, reach: 0.12f, length: 0.1f);
        }

        /// <summary>A ring of copper that fits the barrel.</summary>
        public void Band(float at, float radius = R) => pen.In(Copper).Hoop(new(0, at, 0), Vector3.UnitY, radius + 0.004f, 0.014f, segments: 16);

        /// <summary>A painted ring.</summary>
        public void Stripe(Paint paint, float from, float to, float radius = R) => pen.In(paint).Lathe(16, (radius + 0.003f, from), (radius + 0.003f, to));

        /// <param name="reach">How far they stand out from the axis, in metres.</param>
        public void Fins(Paint paint, int count, float reach = 0.19f, float length = 0.16f)
        {
            Vector2[] fin = [new(0.03f, length), new(0.03f, 0), new(reach, -0.05f), new(reach, length * 0.35f)];
            for (var i = 0; i < count; i++)
                pen.At(default, new(0, 360f / count * i, 0)).In(paint)
                    .Convex(0.006f, [.. from x in new[] { -0.009f, 0.009f } from point in fin select new Vector3(x, point.Y, point.X)]);
        }

        /// <summary>A tail that burns.</summary>
        public void Nozzle() => pen.In(Dark).Lathe(12, (R * 0.5f, -0.06f), (R * 0.8f, -0.06f), (R * 0.6f, 0), (0, 0));

        /// <summary>Several small shells, tied together.</summary>
        public void Bundle(int count, Paint body, Paint nose)
        {
            for (var i = 0; i < count; i++)
            {
                var (sine, cosine) = MathF.SinCos(MathF.Tau * i / count);
                pen.At(new Vector3(cosine, 0, sine) * 0.075f, scale: 0.68f).At(0, 0.1f * (i % 2), 0).Round(body, nose);
            }
            pen.In(Cream).Hoop(new(0, 0.13f, 0), Vector3.UnitY, 0.142f, 0.016f, segments: 18);
        }

        /// <summary>A ball in the middle of the shell's length.</summary>
        public Pen Ball(Paint paint, float radius)
        {
            var middle = pen.At(0, ShellModel.Length / 2, 0);
            middle.In(paint).Ball(default, radius, segments: 18);
            return middle;
        }

        /// <summary>A zigzag of light that stands on a surface.</summary>
        /// <param name="radius">How far from the axis it lies.</param>
        public void Bolts(Paint paint, int count, float radius, float height)
        {
            for (var i = 0; i < count; i++)
            {
                var side = pen.At(default, new(0, 360f / count * i, 0)).In(paint);
                side.Taper(0.02f, 0.012f, 5,
                    [new(0.03f, -height, radius * 0.82f), new(-0.035f, height * 0.15f, radius), new(0.035f, -height * 0.05f, radius), new(-0.03f, height, radius * 0.82f)]);
            }
        }
    }
}
