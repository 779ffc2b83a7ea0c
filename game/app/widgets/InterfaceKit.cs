/// <summary>Elements that several panels share.</summary>
public static class InterfaceKit
{
    /// <summary>Adds a row on a dark plate whose width fits the content.</summary>
    public static Stack Plate(this EngineObject parent, float gap, BoxStyle? style = null)
    {
        Stack plate = parent.Row(gap);
        plate.Pad = new Vector2(16, 0);
        plate.Object.Add(new Image { Box = style ?? Theme.Plate });
        return plate;
    }

    /// <summary>Adds a column on a panel whose height fits the content.</summary>
    public static Stack Sheet(this EngineObject parent, float gap, float padX, float padY)
    {
        Stack sheet = parent.Column(gap);
        sheet.Pad = new Vector2(padX, padY);
        sheet.Object.Add(new Image { Box = Theme.Panel });
        return sheet;
    }

    public static PopUpAnimation Popping(this EngineObject part) => part.Object.Add(new PopUpAnimation());

    /// <summary>Adds click sounds to all existing controls below an object.</summary>
    public static void AddClickSounds(this SceneObject root)
    {
        foreach (Control control in root.AllInChildren<Control>(withInactive: true))
            control.Object.Add(new ButtonOnClickSound());
    }
}
