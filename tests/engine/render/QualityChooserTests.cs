namespace Engine.Tests.Render;

public class QualityChooserTests
{
    /// <summary>Drawing times in ms at quality "medium". Each higher quality takes twice as long.</summary>
    [Theory]
    [InlineData(0.4, 0.8, 0, "ultra", "ultra")]
    [InlineData(4, 6, 0, "high", "high")]
    [InlineData(12, 14, 0, "medium", "medium")]
    [InlineData(20, 30, 0, "medium", "low")]        // a card draws 60 frames per second at "low"
    [InlineData(50, 60, 0, "low", "low")]
    [InlineData(50, 24, 0, "medium", "low")]        // slow only at first
    [InlineData(4, 12, 0, "medium", "medium")]      // the battle is slower than the menu
    [InlineData(4, 6, 50, "high", "high")]          // slow for other reasons than drawing
    [InlineData(10, 1, 50, "medium", "medium")]     // only "low" is ever raised during the game
    public void The_quality_follows_the_measured_drawing_time(double menu, double battle, double others, string withoutCard, string withCard)
    {
        Assert.Equal((withoutCard, withCard), (Choose(isSoftware: true, menu, battle, others), Choose(isSoftware: false, menu, battle, others)));
    }

    private static string Choose(bool isSoftware, double menu, double battle, double others)
    {
        var chooser = new QualityChooser(isSoftware);
        for (int frame = 0; frame < 1000; frame++)
        {
            double drawing = (frame < 200 ? menu : battle) * Math.Pow(2, Quality.All.IndexOf(chooser.Chosen) - 1);
            if (frame == 200)
                chooser.MeasureAgain();
            if (chooser.IsMeasuring)
                chooser.Measure(drawing);
            else
                chooser.Watch(Math.Max(drawing + others, 16.7));
        }
        return chooser.Chosen.Name;
    }
}
