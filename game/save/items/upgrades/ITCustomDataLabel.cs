public interface ITCustomDataLabel
{
    string Label => "CustomData";
}
