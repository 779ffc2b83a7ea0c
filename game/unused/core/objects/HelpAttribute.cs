namespace Orvane.Quellmark;

/// <summary>Note for developers who set this value.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class HelpAttribute(string text, HelpAttribute.MessageType type = HelpAttribute.MessageType.Info) : Attribute
{
    public enum MessageType { None, Info, Warning, Error }

    public string Text => text;
    public MessageType Type => type;
}
