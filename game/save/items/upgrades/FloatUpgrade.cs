public class FloatUpgrade : GenericUpgrade<float>;
