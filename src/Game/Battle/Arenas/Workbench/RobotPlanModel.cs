using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>The plan of the tin robot, who lies on it. Both his hands are up there, and an arrow shows where the arm belongs that lies beside him.</summary>
sealed class RobotPlanModel() : BlueprintModel(width: 11.4f, depth: 12)
{
    protected override void DrawPlan(Pen pen)
    {
        pen = pen.At(TinRobotModel.OnPlan.X, 0, TinRobotModel.OnPlan.Y);
        var white = pen.In(Chalk);
        white.Lines(0.8f, new(2, 0, 0.8f), new(3.6f, 0, 1.2f), new(4.4f, 0, 2.4f));
        white.Lines(0.55f, [.. from i in Enumerable.Range(0, 15) let way = MathF.SinCos(float.DegreesToRadians(20 * i + 40)) select new Vector3(4.6f + 0.9f * way.Sin, 0, 3.5f + 0.9f * way.Cos)]);

        pen.In(Yellow).Lines(0.45f, [.. from i in Enumerable.Range(0, 9) let way = MathF.SinCos(float.DegreesToRadians(18 * i - 80)) select new Vector3(4.75f + 1.4f * way.Cos, 0, -0.5f + 1.4f * way.Sin)]);
        pen.In(Yellow).Plate([new(5.1f, 0.1f), new(5.1f, 1.7f), new(3.9f, 0.9f)], 0, 0.005f, 0);

        DrawCog(pen.At(-3.1f, 0, -2.7f), radius: 1.15f, teeth: 9);
        DrawCog(pen.At(4.3f, 0, -4), radius: 1.35f, teeth: 11);
    }

    static void DrawCog(Pen pen, float radius, int teeth)
    {
        pen.In(Chalk).Patch(way => radius * (MathF.Sin(teeth * way) > 0 ? 1.1f : 0.85f), square: 1, around: 8 * teeth);
        DrawDisc(pen.At(0, 0.012f, 0).In(Blue), default, 0.45f * radius);
    }
}
