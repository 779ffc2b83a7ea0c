/// <summary>Parts that several panels have.</summary>
public static class InterfaceKit
{
    /// <summary>A row on a dark plate that is as long as what it holds.</summary>
    public static Stack Plate(this EngineObject parent, float gap, BoxStyle? style = null)
    {
        Stack plate = parent.Row(gap);
        plate.Pad = new Vector2(16, 0);
        plate.Object.Add(new Image { Box = style ?? Theme.Plate });
        return plate;
    }

    /// <summary>A column on a panel that is as high as what it holds.</summary>
    public static Stack Sheet(this EngineObject parent, float gap, float padX, float padY)
    {
        Stack sheet = parent.Column(gap);
        sheet.Pad = new Vector2(padX, padY);
        sheet.Object.Add(new Image { Box = Theme.Panel });
        return sheet;
    }

    public static PopUpAnimation Popping(this EngineObject part) => part.Object.Add(new PopUpAnimation());

    /// <summary>Every control that is below it by now is heard when it is clicked.</summary>
    public static void AddClickSounds(this SceneObject root)
    {
        foreach (Control control in root.AllInChildren<Control>(withInactive: true))
            control.Object.Add(new ButtonOnClickSound());
    }
}
